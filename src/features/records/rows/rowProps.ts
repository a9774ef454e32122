import type { ImageSourcePropType } from 'react-native';
import type { RecordYear } from '@/components/records/LRVRecordAccordian';

/** One year of a record list. */
export interface YearRow<Item> {
  item: RecordYear<Item>;
  /** The year's place in the list. */
  index: number;
  isFirstItem: boolean;
  isLastItem: boolean;
}

/** What can be done with a record; some rows also tell what kind of action was meant. */
export interface RecordAction<Item> {
  icon?: ImageSourcePropType;
  onPress: (record: Item, kind?: string) => void;
}

export interface RecordRowProps<Item> extends YearRow<Item> {
  testID: string;
  /** By their place; a simple row knows the first only. */
  actions?: readonly RecordAction<Item>[];
}
