import { StyleSheet, View } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { formatDate } from '@/foundation/rules/dates';
import { Theme } from '@/foundation/theme/Theme';

interface DateBadgeProps {
  date: Date | undefined;
  /** Read by itself; otherwise the card around it tells the date. */
  isSpoken?: boolean;
}

/** A date as a leaf of a calendar: month, day and year. */
export const DateBadge = ({ date, isSpoken }: DateBadgeProps) => (
  <View
    accessible={isSpoken}
    accessibilityLabel={isSpoken ? formatDate(date, 'longDay') : undefined}
    style={styles.badge}
  >
    <TextView size={12} font={Theme.fonts.PoppinsSemiBold} color={Theme.colors.text.secondary}>
      {formatDate(date, 'shortMonth').toUpperCase()}
    </TextView>
    <TextView
      size={20}
      line-h={24}
      font={Theme.fonts.PoppinsBold}
      color={Theme.colors.text.stongTextOrange}
    >
      {formatDate(date, 'dayOfMonth')}
    </TextView>
    <TextView size={12} color={Theme.colors.text.secondary} style={styles.year}>
      {formatDate(date, 'year')}
    </TextView>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    width: 64,
    minHeight: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: Theme.colors.common.shadowOrange,
  },
  // Any paler, it could hardly be read.
  year: { opacity: 0.75 },
});
