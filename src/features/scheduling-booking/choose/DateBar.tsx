/*
 * Draws a bar with the shown day in a pill between two arrows. The bar keeps no day of its own:
 * the date comes in as a string, and a press goes up through onStep or onOpenCalendar. The text
 * therefore changes only once the parent passes another date.
 */
import { useId } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { spokenValue } from '@/components/inputs/spokenValue';
import { TextView, TouchableView } from '@/foundation/primitives';
import { formatDate, readDate } from '@/foundation/rules/dates';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface DateBarProps {
  /** "YYYY-MM-DD". */
  date: string;
  /** Goes a day back (-1) or ahead (1). */
  onStep: (days: -1 | 1) => void;
  /**
   * Runs on a press of the day itself, between the arrows.
   */
  onOpenCalendar: () => void;
}

/** The shown day, between the arrows to the days before and after. */
export function DateBar({ date, onStep, onOpenCalendar }: DateBarProps) {
  // The bottom inset is added to 8 points of padding, so the buttons stay clear of the system
  // area: an inset of 34 gives 42.
  const { bottom } = useSafeAreaInsets();
  // The string is parsed first and then formatted; the result serves both as the visible text and
  // as the spoken value.
  const day = formatDate(readDate(date), 'shortDay');
  // Unique to each mounted bar; it ties the text inside the pill to the value that spokenValue
  // describes.
  const dayId = useId();

  return (
    <View style={[styles.bar, { paddingBottom: 8 + bottom }]}>
      <Arrow
        icon={IconAssets.ic_left_arrow_blue}
        label="Previous date"
        onPress={() => onStep(-1)}
      />
      <TouchableView
        accessibilityRole="button"
        accessibilityLabel="Appointment date selection."
        accessibilityHint="Use arrow buttons to navigate."
        {...spokenValue(day, dayId)}
        testID={controlID}
        style={styles.pill}
        onPress={onOpenCalendar}
      >
        <Icon source={IconAssets.ic_calendar_small} size={22} accessible={false} />
        <TextView
          size={15}
          font={Theme.fonts.PoppinsSemiBold}
          color={Theme.colors.text.newBlue}
          id={dayId}
        >
          {day}
        </TextView>
      </TouchableView>
      <Arrow icon={IconAssets.ic_right_arrow_blue} label="Next date" onPress={() => onStep(1)} />
    </View>
  );
}

const controlID = tID('whenandwhere/calendar-left');

interface ArrowProps {
  icon: ImageSourcePropType;
  label: string;
  onPress: () => void;
}

/**
 * The icon is hidden from screen readers because the touchable around it already speaks the label.
 */
const Arrow = ({ icon, label, onPress }: ArrowProps) => (
  <TouchableView
    accessibilityRole="button"
    accessibilityLabel={label}
    accessibilityHint="Tap to see the times of this day."
    testID={controlID}
    style={styles.arrow}
    onPress={onPress}
  >
    <Icon source={icon} size={32} accessible={false} />
  </TouchableView>
);

const { background, common } = Theme.colors;

/**
 * The pill takes the width the arrows leave, up to 260. On a 360 wide screen that is 360 - 32
 * padding - 96 arrows - 24 gaps = 208; on a 430 wide one 278 is left, so the pill stops at 260 and
 * the row is centred.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingTop: 8,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: common.horizontalGray,
    backgroundColor: background.secondary,
  },
  arrow: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  pill: {
    flexGrow: 1,
    maxWidth: 260,
    minHeight: 48,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 16,
    backgroundColor: common.shadowBlue,
  },
});
