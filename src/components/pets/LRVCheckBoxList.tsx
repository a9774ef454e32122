/*
 * Declares the props of a list of rows with ticks, for a component that returns null whatever it
 * gets.
 */
import type { FC } from 'react';
import type { ImageSourcePropType } from 'react-native';

interface LRVCheckBoxListProps {
  data: { label: string; isSelected?: boolean; image?: ImageSourcePropType }[];
  onClick?: (index: number, selected: boolean) => void;
  testID?: string;
}

/** Rows that can be ticked. */
export const LRVCheckBoxList: FC<LRVCheckBoxListProps> = () => null;
