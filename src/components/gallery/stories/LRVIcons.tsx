/*
 * Shows one calendar icon at 32 by 32 with an accessibility label.
 */
import { IconAssets } from '@/components/assets';
import { LRVIcons } from '@/components/core/LRVIcons';

export const Sized = () => (
  <LRVIcons iconName={IconAssets.calendar} w={32} h={32} accessibilityLabel="Calendar" />
);
