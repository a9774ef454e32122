/*
 * Declares the props of a row with a tick, for a component that returns null whatever it gets.
 */
import type { FC } from 'react';
import type { ImageSourcePropType } from 'react-native';

interface LRVCheckBoxItemProps {
  label: string;
  isSelected?: boolean;
  image?: ImageSourcePropType;
  onClick?: () => void;
  testID?: string;
}

/** A row that can be ticked. */
export const LRVCheckBoxItem: FC<LRVCheckBoxItemProps> = () => null;
