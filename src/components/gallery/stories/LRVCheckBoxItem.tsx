/*
 * Draws one row without `isSelected` and one with it.
 */
import { LRVCheckBoxItem } from '@/components/inputs/LRVCheckBoxItem';

export const Open = () => <LRVCheckBoxItem label="Biscuit" />;
export const Chosen = () => <LRVCheckBoxItem label="Biscuit" isSelected />;
