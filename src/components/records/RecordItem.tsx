import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { IconButton } from '@/components/core/IconButton';
import { TimelineDate } from '@/components/timeline/TimelineDate';
import { TouchableView } from '@/foundation/primitives';
import { readDate } from '@/foundation/rules/dates';
import { cardFrame } from '@/foundation/theme/cardFrame';
import type { RecordDay } from './recordDays';

export interface RecordCardProps<Item> {
  /** Draws the inside of a card. It may hold no button while the card itself is one. */
  renderItem: (record: Item) => ReactNode;
  /** Below the card, as wide as that: what can be done with the record, if anything. */
  renderActions?: (record: Item) => ReactNode;
  isHideRightArrow?: boolean;
  onArrowButtonClick?: (record: Item) => void;
  /** Makes the whole card a button. */
  isTouchableView?: boolean;
  onRecordItemPress?: (record: Item) => void;
  /** What the card says and does as a button; without a label its texts are read. */
  viewAccessibilityLabel?: (record: Item) => string;
  viewAccessibilityHint?: string;
}

interface RecordItemProps<Item> extends RecordCardProps<Item> {
  day: RecordDay<Item>;
  /** Ends the line with a pin. */
  isLastItem: boolean;
  testID: string;
}

/** One day of a timeline: its date on the line, and a card for each record beside it. */
export const RecordItem = <Item,>({ day, isLastItem, testID, ...card }: RecordItemProps<Item>) => (
  <View testID={testID} style={[styles.day, isLastItem && styles.last]}>
    <TimelineDate
      isSpoken
      date={readDate(day.headerDate)}
      line={isLastItem ? 'pin' : 'on'}
      pinTestID={`${testID}/confirmed-btn`}
    />
    <View style={styles.cards}>
      {day.subRecordList.map((record, index) => (
        <RecordCard key={index} {...card} {...{ record, index, testID }} />
      ))}
    </View>
  </View>
);

interface OneRecordProps<Item> extends RecordCardProps<Item> {
  record: Item;
  index: number;
  testID: string;
}

function RecordCard<Item>({
  record,
  index,
  testID,
  renderItem,
  renderActions,
  isHideRightArrow,
  onArrowButtonClick,
  isTouchableView,
  onRecordItemPress,
  viewAccessibilityLabel,
  viewAccessibilityHint,
}: OneRecordProps<Item>) {
  const id = `${testID}/record-item/${index}`;
  const actions = renderActions?.(record);
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        {isTouchableView ? (
          <TouchableView
            accessibilityRole="button"
            accessibilityLabel={viewAccessibilityLabel?.(record)}
            accessibilityHint={viewAccessibilityHint}
            onPress={() => onRecordItemPress?.(record)}
            testID={id}
            style={styles.content}
          >
            {renderItem(record)}
          </TouchableView>
        ) : (
          <View testID={id} style={styles.content}>
            {renderItem(record)}
          </View>
        )}
        {!isHideRightArrow && (
          <IconButton
            icon={IconAssets.ForwordIconNew}
            size={24}
            accessibilityLabel="Caret icon"
            accessibilityHint="Tap to navigate to details screen"
            onPress={() => onArrowButtonClick?.(record)}
            testID={`${testID}/subItems/${index}`}
            iconTestID={`${testID}/subItems/${index}/image`}
          />
        )}
      </View>
      {actions && <View style={styles.actions}>{actions}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  day: { flexDirection: 'row' },
  last: { paddingBottom: 20 },
  cards: { flex: 1, paddingLeft: 8 },
  card: {
    ...cardFrame,
    marginBottom: 12,
  },
  row: { minHeight: 70, flexDirection: 'row', alignItems: 'center' },
  actions: { gap: 8, padding: 12, paddingTop: 0 },
  content: { flex: 1, minHeight: 44, justifyContent: 'center', padding: 12 },
});
