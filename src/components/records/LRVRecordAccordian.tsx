import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LongColumn } from '@/components/containers/LongColumn';
import { CardIcon } from '@/components/core/CardIcon';
import { TextView, TouchableView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';
import { groupByTransactionTime, type DatedRecord } from './recordDays';
import { RecordItem, type RecordCardProps } from './RecordItem';

export interface RecordYear<Item> {
  year: string;
  /** How the year starts; then the user opens and closes it. */
  isExpand?: boolean;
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
  const [isOpen, setIsOpen] = useState(Boolean(recordItem?.isExpand));
  const records = recordItem?.transactions ?? recordItem?.Transactions;
  const days = useMemo(
    () => (isOpen && records ? groupByTransactionTime(records) : []),
    [isOpen, records],
  );
  if (loading || !recordItem) return <Placeholder />;
  const { year } = recordItem;

  return (
    <View testID={`${testID}/${itemIndex}`}>
      {!isFirstItem && <View style={styles.divider} />}
      <TouchableView
        accessibilityRole="button"
        accessibilityLabel={`${isOpen ? 'Expanded' : 'Collapsed'} ${year}`}
        accessibilityHint={`Tap to ${isOpen ? 'Collapse' : 'Expand'}`}
        aria-expanded={isOpen}
        activeOpacity={0.6}
        onPress={() => setIsOpen(!isOpen)}
        testID={`${testID}/header/${itemIndex}`}
        style={styles.header}
      >
        <TextView
          size={24}
          font={Theme.fonts.GTWalsheimBold}
          color={isOpen ? Theme.colors.text.deepOrange : Theme.colors.common.darkBlue}
        >
          {year}
        </TextView>
        <CardIcon
          source={isOpen ? IconAssets.arrowOrangeUp_new : IconAssets.arrowBlueeDown}
          size={30}
          accessible={false}
          testID={`${testID}/image/${itemIndex}`}
        />
      </TouchableView>
      {isOpen && (
        <LongColumn
          items={days}
          keyOf={({ headerDate }) => headerDate}
          heightOf={({ subRecordList }) => subRecordList.length * RECORD_HEIGHT}
          renderItem={(day, index) => (
            <View style={styles.day}>
              <RecordItem
                {...card}
                day={day}
                isLastItem={index === days.length - 1}
                testID={`${testID}/${index}`}
              />
            </View>
          )}
        />
      )}
      {isLastItem && <View style={[styles.divider, styles.end]} />}
    </View>
  );
}

/** About that of a card with two lines. */
const RECORD_HEIGHT = 84;

const Placeholder = () => (
  <View
    accessible
    aria-busy
    accessibilityRole="progressbar"
    accessibilityLabel="Loading"
    style={styles.waiting}
  >
    <View style={[styles.block, styles.waitingHeader]} />
    {Array.from({ length: 4 }, (_, index) => (
      <View key={index} style={styles.waitingRow}>
        <View style={[styles.block, styles.waitingBadge]} />
        <View style={[styles.block, styles.waitingCard]} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  divider: { height: 1, backgroundColor: Theme.colors.common.horizontalGray },
  end: { marginBottom: 20 },
  header: {
    minHeight: 62,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 14,
  },
  day: { paddingHorizontal: 14 },
  waiting: { gap: 12, paddingVertical: 8, paddingHorizontal: 14 },
  block: { borderRadius: 15, backgroundColor: Theme.colors.common.animatedLoader },
  waitingHeader: { height: 46 },
  waitingRow: { flexDirection: 'row', gap: 8 },
  waitingBadge: { width: 64, height: 72 },
  waitingCard: { flex: 1 },
});
