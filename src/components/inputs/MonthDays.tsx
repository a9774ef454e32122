/*
 * Lays out a month as a run of cells, each a seventh of the width, which wrap into weeks in the
 * parent's row. A day gets one look from its date, the caller's `isFree` and the chosen day; that
 * look then picks its colours, its spoken words and whether it can be pressed. Nothing is stored
 * here: a press hands the day to the caller, whose new `chosen` brings the new look.
 */
import { StyleSheet, View } from 'react-native';
import { TextView, TouchableView } from '@/foundation/primitives';
import { addDays, formatDate } from '@/foundation/rules/dates';
import { bookingDays } from '@/foundation/rules/slots';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { Theme } from '@/foundation/theme/Theme';

interface MonthDaysProps {
  /**
   * Has to be the first of the month: its weekday sets the number of blank cells, and the days are
   * counted on from it.
   */
  month: Date;
  /** "YYYY-MM-DD", like all days here. */
  chosen: string;
  onChoose: (date: string) => void;
  /** Some days can't be chosen. */
  isFree?: (date: string) => boolean;
  /** Days that aren't free may still become so. */
  isLoading?: boolean;
}

/** The days of a month below their weekdays; those of the next 60 days can be chosen. */
export function MonthDays({ month, chosen, onChoose, isFree, isLoading }: MonthDaysProps) {
  const today = new Date();
  const lastDay = addDays(today, bookingDays);

  // The order matters: the range comes first, so `isFree` isn't asked about days outside it, and a
  // day that isn't free shows as such even when it is the chosen one. ISO days compare as text in
  // date order; today and the last day are both inside.
  const lookOf = (date: string): keyof typeof looks => {
    if (date < formatDate(today, 'isoDay') || date > formatDate(lastDay, 'isoDay'))
      return 'outside';
    // Without `isFree` the call gives undefined, not false, so the days in range count as free.
    if (isFree?.(date) === false) return isLoading ? 'unknown' : 'full';
    return date === chosen ? 'chosen' : 'free';
  };

  // A month that starts on a Wednesday has getDay() 3, so three blank cells for Sun, Mon and Tue
  // push day 1 below Wed.
  return (
    <>
      {weekdays.slice(0, month.getDay()).map((weekday) => (
        <View key={weekday} style={dayCell} />
      ))}
      {daysOf(month).map((day) => {
        const date = formatDate(day, 'isoDay');
        return <Day key={date} day={day} look={lookOf(date)} onPress={() => onChoose(date)} />;
      })}
    </>
  );
}

export const weekdays = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

/**
 * Tries 31 days from the first and drops those of the next month: a February of 28 days loses the
 * last three.
 */
const daysOf = (month: Date) =>
  Array.from({ length: 31 }, (_, day) => addDays(month, day)).filter(
    (day) => day.getMonth() === month.getMonth(),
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
      style={dayCell}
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

/**
 * Shared by `full` and `unknown`, which look alike and differ only in what is spoken.
 */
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

/** A seventh of a week. */
export const dayCell = {
  width: `${100 / 7}%`,
  height: 44,
  alignItems: 'center',
  justifyContent: 'center',
} as const;

/**
 * A box 36 high in a cell of 44 leaves 8 between two weeks, while the whole cell takes the tap.
 */
const styles = StyleSheet.create({
  day: {
    width: '86%',
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
});
