import { View } from 'react-native';
import { LRVButton } from '@/components/core/LRVButton';
import { TextView } from '@/foundation/primitives';
import { formatDate, readDate } from '@/foundation/rules/dates';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface NextAvailabilityProps {
  isToday: boolean;
  /** "YYYY-MM-DD"; without one, no later day has a free time. */
  next?: string;
  onPress: (day: string) => void;
}

/** Stands for the times of a day that has none, and leads to the next that has some. */
export const NextAvailability = ({ isToday, next, onPress }: NextAvailabilityProps) => (
  <>
    {!next && (
      <Notice testID="SlotAvailability/NotAvailableTwoMonths">
        {CommonTexts.SLOT_NOT_AVAILABLE_TWO_MONTHS}
      </Notice>
    )}
    {next && isToday && (
      <Notice testID="SlotAvailability/NotAvailableToday">
        {CommonTexts.SLOT_NOT_AVAILABLE_TODAY}
      </Notice>
    )}
    {next && (
      <LRVButton
        type="bordered"
        title={`${CommonTexts.NEXT_AVIAILABLE}: ${formatDate(readDate(next), 'weekdayAndDay')}`}
        accessibilityHint="Tap to see the times of this day."
        testID="slot-next-available-btn"
        onPress={() => onPress(next)}
      />
    )}
  </>
);

const Notice = ({ children, testID }: { children: string; testID: string }) => (
  <View testID={tID(testID)}>
    <TextView
      size={14}
      align="center"
      color={Theme.colors.text.txtGray}
      testID={tID(`${testID}-txt`)}
    >
      {children}
    </TextView>
  </View>
);
