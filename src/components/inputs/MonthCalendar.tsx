import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { IconButton } from '@/components/core/IconButton';
import { useAnnouncedChange, useAnnouncement } from '@/components/core/useAnnouncement';
import { TextView, TouchableView } from '@/foundation/primitives';
import { addDays, formatDate, readDate } from '@/foundation/rules/dates';
import { bookingDays } from '@/foundation/rules/slots';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { Theme } from '@/foundation/theme/Theme';

interface MonthCalendarProps {
  /** "YYYY-MM-DD", like all days here. */
  chosen: string;
  onChoose: (date: string) => void;
  /** Some days can't be chosen. */
  isFree?: (date: string) => boolean;
  /** Days that aren't free may still become so. */
  isLoading?: boolean;
  testID: string;
}

/** The months of the next 60 days, one at a time. */
export function MonthCalendar({ chosen, onChoose, isFree, isLoading, testID }: MonthCalendarProps) {
  const today = new Date();
  const [monthsAhead, setMonthsAhead] = useState(() => {
    const shown = readDate(chosen);
    return shown && shown > today ? monthNumber(shown) - monthNumber(today) : 0;
  });
  const lastDay = addDays(today, bookingDays);
  const month = new Date(today.getFullYear(), today.getMonth() + monthsAhead, 1);
  const lastMonth = monthNumber(lastDay) - monthNumber(today);
  const title = `${formatDate(month, 'month')} ${formatDate(month, 'year')}`;
  useAnnouncedChange(title);
  useAnnouncement(isLoading && CommonTexts.CHECKING_AVAILABILITY);

  const lookOf = (date: string): keyof typeof looks => {
    if (date < formatDate(today, 'isoDay') || date > formatDate(lastDay, 'isoDay'))
      return 'outside';
    if (isFree?.(date) === false) return isLoading ? 'unknown' : 'full';
    return date === chosen ? 'chosen' : 'free';
  };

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
          <View key={weekday} style={styles.cell}>
            <TextView
              size={16}
              font={Theme.fonts.PoppinsSemiBold}
              color={Theme.colors.text.newBlue}
            >
              {weekday}
            </TextView>
          </View>
        ))}
        {weekdays.slice(0, month.getDay()).map((weekday) => (
          <View key={`before ${weekday}`} style={styles.cell} />
        ))}
        {daysOf(month).map((day) => {
          const date = formatDate(day, 'isoDay');
          return <Day key={date} day={day} look={lookOf(date)} onPress={() => onChoose(date)} />;
        })}
      </View>
      {/* Its room stays: no day moves when the times are here. */}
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

const weekdays = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

const monthNumber = (date: Date) => date.getFullYear() * 12 + date.getMonth();

const daysOf = (month: Date) =>
  Array.from({ length: 31 }, (_, day) => addDays(month, day)).filter(
    (day) => day.getMonth() === month.getMonth(),
  );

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

interface DayProps {
  day: Date;
  look: keyof typeof looks;
  onPress: () => void;
}

function Day({ day, look, onPress }: DayProps) {
  const isFree = look === 'free' || look === 'chosen';
  const date = `${formatDate(day, 'longWeekdayAndDay')}, ${formatDate(day, 'year')}`;
  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={`${date} - ${spoken[look]}`}
      accessibilityHint="Tap to activate"
      accessibilityState={{ selected: look === 'chosen' }}
      aria-pressed={look === 'chosen'}
      disabled={!isFree}
      testID="LRVAddMyPet/capturedImage"
      style={styles.cell}
      onPress={onPress}
    >
      <View style={[styles.day, looks[look]]}>
        <TextView
          size={16}
          font={Theme.fonts.PoppinsSemiBold}
          color={isFree ? Theme.colors.text.newBlue : Theme.colors.common.stongGray}
          accessible={false}
        >
          {day.getDate()}
        </TextView>
      </View>
    </TouchableView>
  );
}

const { common, text } = Theme.colors;

const full = {
  borderWidth: 1,
  borderColor: 'rgba(146, 149, 152, 0.4)',
  backgroundColor: text.white,
};

const looks = {
  /** Before today, or too far ahead. */
  outside: {
    borderWidth: 1,
    borderColor: 'rgba(216, 218, 220, 0.5)',
    backgroundColor: text.lightSilver,
  },
  full,
  unknown: full,
  free: { borderWidth: 0.1, borderColor: common.shadowBlue, backgroundColor: common.shadowBlue },
  chosen: { borderWidth: 2, borderColor: text.newBlue, backgroundColor: common.shadowBlue },
};

const spoken = {
  outside: 'unavailable',
  full: 'unavailable',
  unknown: CommonTexts.CHECKING_AVAILABILITY,
  free: 'Available - Tap to activate',
  chosen: 'Available - Tap to activate',
};

const styles = StyleSheet.create({
  calendar: {
    width: '100%',
    maxWidth: 440,
    alignSelf: 'center',
    backgroundColor: text.white,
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
  cell: { width: `${100 / 7}%`, height: 44, alignItems: 'center', justifyContent: 'center' },
  loading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 24,
  },
  day: {
    width: '86%',
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
});
