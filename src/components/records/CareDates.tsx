import { StyleSheet, View } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

interface CareDatesProps {
  given: string;
  due: string;
}

/** When a vaccine or medication was given last, and when it is due again. */
export const CareDates = ({ given, due }: CareDatesProps) => (
  <View style={styles.row}>
    <LabelledDate label="Last date given:" date={given} />
    <LabelledDate label="Due date:" date={due} />
  </View>
);

const LabelledDate = ({ label, date }: { label: string; date: string }) => (
  <View accessible accessibilityLabel={`${label}, ${date}`} style={styles.date}>
    <TextView size={13} color={Theme.colors.text.darkGray}>
      {label}
    </TextView>
    <TextView size={15} font={Theme.fonts.PoppinsSemiBold} color={Theme.colors.text.secondary}>
      {date}
    </TextView>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  date: { flex: 1, minWidth: 0 },
});
