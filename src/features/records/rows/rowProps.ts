import type { RecordYear } from '@/components/records/LRVRecordAccordian';
import type { VisitDetail } from '@/store/records/types';

/** One year of a record list. */
export interface YearRow<Item> {
  item: RecordYear<Item>;
  /** The year's place in the list. */
  index: number;
  isFirstItem: boolean;
  isLastItem: boolean;
}

export interface RecordRowProps<Item> extends YearRow<Item> {
  testID: string;
}

/** For a year of visits, each of which has a page of its own. */
export interface VisitRowProps extends RecordRowProps<VisitDetail> {
  onOpen: (visit: VisitDetail) => void;
}
