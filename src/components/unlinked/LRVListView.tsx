/*
 * Maps visit types to rows and hands the whole record back on a press. The choice is matched by
 * `Text`, not by `Key` or identity. Without `selected` the rows get undefined instead of false, so
 * none fades.
 */
import type { VisitTypeRecord } from '@/store/scheduling/types';
import { LRVListItem } from './LRVListItem';

interface LRVListViewProps {
  data: VisitTypeRecord[];
  selected?: VisitTypeRecord | null;
  onClick: (type: VisitTypeRecord) => void;
  onBlur?: () => void;
  testId?: string;
}

/** The reasons for a visit. */
export const LRVListView = ({ data, selected, onClick, onBlur, testId }: LRVListViewProps) =>
  data.map((type, index) => (
    <LRVListItem
      key={index}
      text={type.Text}
      uniqueID={type.Key}
      isSelected={selected ? selected.Text === type.Text : undefined}
      onClick={() => onClick(type)}
      onBlur={onBlur}
      testID={`${testId}/${index}`}
    />
  ));
