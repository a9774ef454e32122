/*
 * Sets two labelled dates side by side. Both are drawn as the strings that come in, so the caller
 * has to format them.
 */
import { StyleSheet, View } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface CareDatesProps {
  given: string;
  due: string;
  /** Begins the test ids. */
  id?: string;
}

/** When a vaccine or medication was given last, and when it is due again. */
export const CareDates = ({ given, due, id }: CareDatesProps) => (
  <View style={styles.row}>
    <LabelledDate label="Last date given:" date={given} id={id && `${id}-last-date-given`} />
    <LabelledDate label="Due date:" date={due} id={id && `${id}-due-date`} />
  </View>
);

interface LabelledDateProps {
  label: string;
  date: string;
  id?: string;
}

/**
 * `accessible` joins both texts into one stop for a screen reader, with the label and date read
 * together. An id of 'x-due-date' ends in '-lbl' for the label and '-txt' for the date; without an
 * id there are no test ids.
 */
const LabelledDate = ({ label, date, id }: LabelledDateProps) => (
  <View accessible accessibilityLabel={`${label}, ${date}`} style={styles.date}>
    <TextView size={13} color={Theme.colors.text.darkGray} testID={id && tID(`${id}-lbl`)}>
      {label}
    </TextView>
    <TextView
      size={15}
      font={Theme.fonts.PoppinsSemiBold}
      color={Theme.colors.text.secondary}
      testID={id && tID(`${id}-txt`)}
    >
      {date}
    </TextView>
  </View>
);

/**
 * Both dates get equal shares whatever their length: in a row of 312, each has (312 - 12) / 2 =
 * 150.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  date: { flex: 1, minWidth: 0 },
});
