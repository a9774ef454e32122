/*
 * Types a list of visit types with the chosen one and a press callback; the component draws
 * nothing.
 */
import type { FC } from 'react';
import type { VisitTypeRecord } from '@/store/scheduling/types';

interface LRVListViewProps {
  data: VisitTypeRecord[];
  selected?: VisitTypeRecord | null;
  onClick: (type: VisitTypeRecord) => void;
  onBlur?: () => void;
  testId?: string;
}

/** The reasons for a visit. */
export const LRVListView: FC<LRVListViewProps> = () => null;
