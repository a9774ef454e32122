/*
 * Draws one year of a pet's records as a section that opens and closes, with one timeline entry
 * for each day. `Days` groups the records by their transaction time and hands the groups to
 * `LongColumn`, which draws a `RecordItem` for a group. The card's own props, such as
 * `renderItem`, pass through both components unread. While loading, or without a year, a
 * placeholder is drawn instead.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { LongColumn } from '@/components/containers/LongColumn';
import { Loading } from '@/components/core/Loading';
import { YearSection } from '@/components/timeline/YearSection';
import { Theme } from '@/foundation/theme/Theme';
import { groupByTransactionTime, type DatedRecord } from './recordDays';
import { RecordItem, type RecordCardProps } from './RecordItem';

export interface RecordYear<Item> {
  year: string;
  /** How the year starts; then the user opens and closes it. */
  isExpand?: boolean;
  /**
   * Read before `Transactions`, which counts only if this is null or undefined. An empty array
   * here therefore wins and gives a year without days.
   */
  transactions?: Item[];
  /** The services' own spelling. */
  Transactions?: Item[];
}

interface LRVRecordAccordianProps<Item> extends RecordCardProps<Item> {
  /** Draws a placeholder in place of the year. */
  loading?: boolean;
  recordItem?: RecordYear<Item>;
  /** The year's place in its list. */
  itemIndex?: number;
  isFirstItem?: boolean;
  isLastItem?: boolean;
  testID?: string;
}

/** A pet's records of one year, as a timeline that opens and closes. */
export function LRVRecordAccordian<Item extends DatedRecord>({
  loading,
  recordItem,
  itemIndex = 0,
  isFirstItem,
  isLastItem,
  testID = '',
  ...card
}: LRVRecordAccordianProps<Item>) {
  if (loading || !recordItem) return <Placeholder />;
  const { year, isExpand, transactions, Transactions } = recordItem;

  return (
    <YearSection {...{ year, isExpand, isFirstItem, isLastItem, testID }} index={itemIndex}>
      <Days {...card} records={transactions ?? Transactions ?? []} testID={testID} />
    </YearSection>
  );
}

interface DaysProps<Item> extends RecordCardProps<Item> {
  records: Item[];
  testID: string;
}

/**
 * A day's height is estimated from its records: three on one day count as 3 × 84 = 252. The day's
 * place is added to the `testID`, so "x" becomes "x/0" for the first one.
 */
function Days<Item extends DatedRecord>({ records, testID, ...card }: DaysProps<Item>) {
  // Grouped anew only when `records` is another array. A `headerDate` serves as key, so two groups
  // must not share one.
  const days = useMemo(() => groupByTransactionTime(records), [records]);
  return (
    <LongColumn
      items={days}
      keyOf={({ headerDate }) => headerDate}
      heightOf={({ subRecordList }) => subRecordList.length * RECORD_HEIGHT}
      renderItem={(day, index) => (
        <RecordItem
          {...card}
          day={day}
          isLastItem={index === days.length - 1}
          testID={`${testID}/${index}`}
        />
      )}
    />
  );
}

/** About that of a card with two lines. */
const RECORD_HEIGHT = 84;

const Placeholder = () => (
  <Loading style={styles.waiting}>
    <View style={styles.waitingLine} />
    <View style={[styles.block, styles.waitingHeader]} />
    {Array.from({ length: 4 }, (_, index) => (
      <View key={index} style={styles.waitingRow}>
        <View style={[styles.block, styles.waitingBadge]} />
        <View style={[styles.block, styles.waitingCard]} />
      </View>
    ))}
  </Loading>
);

/**
 * The padding of 8 and the header's height of 46 add up to the line's `top` of 54, so it starts
 * where the header ends. Its `left` of 31 puts it near the middle of the badges, which are 64
 * wide. Change these numbers together.
 */
const styles = StyleSheet.create({
  waiting: { gap: 12, paddingVertical: 8 },
  block: { borderRadius: 15, backgroundColor: Theme.colors.common.animatedLoader },
  waitingLine: {
    position: 'absolute',
    top: 54,
    bottom: 8,
    left: 31,
    width: 3,
    backgroundColor: Theme.colors.common.animatedLoader,
  },
  waitingHeader: { height: 46 },
  waitingRow: { flexDirection: 'row', gap: 8 },
  waitingBadge: { width: 64, height: 72 },
  waitingCard: { flex: 1 },
});
