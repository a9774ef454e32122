/*
 * Shows the dog picture with only its width given, fitted by "contain".
 */
import { ImageAssets } from '@/components/assets';
import { LRVImage } from '@/components/unlinked/LRVImage';

export const Sized = () => (
  <LRVImage source={ImageAssets.dog} w={120} resizeMode="contain" accessibilityLabel="A dog" />
);
