import type { FC } from 'react';

interface LRVMenuListViewProps {
  data: { id?: string | number; title: string }[];
  selected?: string | number;
  onClick?: (item: { id?: string | number; title: string }) => void;
  testID?: string;
}

/** A list of menu rows, one of them chosen. */
export const LRVMenuListView: FC<LRVMenuListViewProps> = () => null;
