/*
 * Shows one month at a time with arrows to move between months, and keeps as its own state how
 * many months the shown one lies after the current one. The title, the month handed to MonthDays
 * and the limits of both arrows are worked out from that count and today's date on each render. A
 * chosen day goes straight through MonthDays to the caller, who holds it.
 */
import { useState, type ComponentProps } from 'react';
import { ActivityIndicator, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { IconButton } from '@/components/core/IconButton';
import { useAnnouncedChange, useAnnouncement } from '@/components/core/useAnnouncement';
import { TextView } from '@/foundation/primitives';
import { addDays, formatDate, readDate } from '@/foundation/rules/dates';
import { bookingDays } from '@/foundation/rules/slots';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { Theme } from '@/foundation/theme/Theme';
import { dayCell, MonthDays, weekdays } from './MonthDays';

interface MonthCalendarProps extends Omit<ComponentProps<typeof MonthDays>, 'month'> {
  testID: string;
}

/** The months of the next 60 days, one at a time. */
export function MonthCalendar({ testID, ...days }: MonthCalendarProps) {
  // Read here but left in `days`, because MonthDays needs both as well.
  const { chosen, isLoading } = days;
  const today = new Date();
  // Worked out on the first render only: a later change of `chosen` leaves the shown month where
  // the arrows put it.
  const [monthsAhead, setMonthsAhead] = useState(() => {
    const shown = readDate(chosen);
    // A day that isn't after today opens the current month, so the count doesn't start below 0.
    return shown && shown > today ? monthNumber(shown) - monthNumber(today) : 0;
  });
  const lastDay = addDays(today, bookingDays);
  // Date carries a month past 11 into the next year: in December, 11 + 1 gives January. Day 1
  // exists in each month, where a 31st would spill over a shorter one.
  const month = new Date(today.getFullYear(), today.getMonth() + monthsAhead, 1);
  // With 60 days, 15 January reaches 16 March in a common year, so this is 2 and the right arrow
  // stops at March.
  const lastMonth = monthNumber(lastDay) - monthNumber(today);
  const title = `${formatDate(month, 'month')} ${formatDate(month, 'year')}`;
  useAnnouncedChange(title);
  useAnnouncement(isLoading && CommonTexts.CHECKING_AVAILABILITY);

  return (
    <View style={styles.calendar} testID={testID}>
      <View style={styles.head}>
        <Arrow
          icon={IconAssets.ic_left_arrow_blue}
          side="left"
          month="previous"
          disabled={monthsAhead === 0}
          onPress={() => setMonthsAhead(monthsAhead - 1)}
        />
        <TextView size={18} font={Theme.fonts.GTWalsheimBold} color={Theme.colors.text.blueBold}>
          {title}
        </TextView>
        <Arrow
          icon={IconAssets.ic_right_arrow_blue}
          side="right"
          month="next"
          disabled={monthsAhead === lastMonth}
          onPress={() => setMonthsAhead(monthsAhead + 1)}
        />
      </View>
      <View style={styles.days}>
        {weekdays.map((weekday) => (
          <View key={weekday} style={dayCell}>
            <TextView
              size={16}
              font={Theme.fonts.PoppinsSemiBold}
              color={Theme.colors.text.newBlue}
            >
              {weekday}
            </TextView>
          </View>
        ))}
        <MonthDays month={month} {...days} />
      </View>
      {/* The spinner's room stays when it goes, so that no day moves. */}
      <View style={styles.loading}>
        {isLoading && (
          <>
            <ActivityIndicator accessible={false} color={Theme.colors.background.orange} />
            <TextView size={14} color={Theme.colors.text.secondary}>
              {CommonTexts.CHECKING_AVAILABILITY}
            </TextView>
          </>
        )}
      </View>
    </View>
  );
}

/**
 * Counts months across years, so that differences hold over New Year: December 2024 is 24299 and
 * January 2025 is 24300, one apart.
 */
const monthNumber = (date: Date) => date.getFullYear() * 12 + date.getMonth();

interface ArrowProps {
  icon: ImageSourcePropType;
  side: 'left' | 'right';
  month: 'previous' | 'next';
  disabled: boolean;
  onPress: () => void;
}

const Arrow = ({ icon, side, month, disabled, onPress }: ArrowProps) => (
  <IconButton
    icon={icon}
    size={32}
    accessibilityLabel={side === 'left' ? 'Left arrow' : 'Right arrow'}
    accessibilityHint={`Tap to navigate to ${month} month if applicable`}
    disabled={disabled}
    testID={`${side}-arrow`}
    style={disabled && styles.pale}
    onPress={onPress}
  />
);

/**
 * The 7 rows of `days` are the weekday names and six weeks, each as high as `dayCell`: 31 days
 * that start on a Saturday take 6 + 31 = 37 cells, which need all six.
 */
const styles = StyleSheet.create({
  calendar: {
    width: '100%',
    maxWidth: 440,
    alignSelf: 'center',
    backgroundColor: Theme.colors.text.white,
  },
  head: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  pale: { opacity: 0.3 },
  // Six weeks: the sheet around the calendar stays as high in every month.
  days: { minHeight: 7 * 44, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start' },
  loading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 24,
  },
});
