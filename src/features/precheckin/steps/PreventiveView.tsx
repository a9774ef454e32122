/*
 * Draws one item of preventive care: its name, its dosage if there is one, and a row with the
 * status, a coloured dot and the due date. The caller supplies all the values and test IDs; only
 * the colour of the dot is worked out here, from the status.
 */
import { StyleSheet, View } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { getQuestionnaireDateFormate } from '@/foundation/rules/appointments';
import { careLooks } from '@/foundation/theme/careLooks';
import { Theme } from '@/foundation/theme/Theme';
import type { DueItem } from '@/store/appointments/checkinTypes';

interface PreventiveViewProps extends Pick<DueItem, 'dosage' | 'status' | 'dueDate'> {
  name?: string | null;
  /** The colour of the dot for a status that is neither overdue nor due soon. */
  otherDot?: string;
  /**
   * `due` goes to two texts, the status and the date.
   */
  testIDs: { name: string; dosage: string; due: string };
}

/** A vaccine or a parasite control, and how it stands with it. */
export const PreventiveView = ({
  name,
  dosage,
  status,
  dueDate,
  otherDot,
  testIDs,
}: PreventiveViewProps) => (
  <View style={styles.item}>
    <TextView
      size={15}
      font={Theme.fonts.PoppinsMedium}
      color={text.secondary}
      testID={testIDs.name}
    >
      {name}
    </TextView>
    {!!dosage && (
      <TextView size={13} color={text.darkGray} testID={testIDs.dosage}>
        {dosage}
      </TextView>
    )}
    <View style={styles.due}>
      <TextView size={13} color={text.darkGray} testID={testIDs.due}>
        {status}
      </TextView>
      <View style={[styles.dot, { backgroundColor: dots[status ?? ''] ?? otherDot }]} />
      <TextView size={13} color={text.darkGray} testID={testIDs.due}>
        {getQuestionnaireDateFormate(dueDate)}
      </TextView>
    </View>
  </View>
);

/**
 * Read only when the component renders. By then the module has run to its end, so this and `dots`
 * may stand below it.
 */
const { text } = Theme.colors;

/**
 * Looked up by the exact text of the status. A missing status looks up '' and, like "Current",
 * finds nothing and falls back to `otherDot`.
 */
const dots: Partial<Record<string, string>> = {
  Overdue: careLooks.overdue.mark,
  'Due Soon': careLooks.soon.mark,
};

const styles = StyleSheet.create({
  item: { gap: 2 },
  due: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
