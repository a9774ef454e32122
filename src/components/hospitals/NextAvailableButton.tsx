/*
 * Turns a date into a button that names the day, and reports the press before handing it on. The
 * date is parsed and formatted into one title, which is both drawn and read aloud. The day itself
 * is not passed back, so the owner of `onPress` must know which date it offered.
 */
import { StyleSheet } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView, TouchableView } from '@/foundation/primitives';
import { formatDate, readDate } from '@/foundation/rules/dates';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';

interface NextAvailableButtonProps {
  /** "YYYY-MM-DD". */
  date: string;
  onPress: () => void;
  testID: string;
}

/** Leads to the next day on which the hospital has a free time. */
export function NextAvailableButton({ date, onPress, testID }: NextAvailableButtonProps) {
  // Used for the name of the analytics event and nothing else; guests and clients see the same
  // button.
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const title = `${CommonTexts.NEXT_AVIAILABLE}: ${formatDate(readDate(date), 'weekdayAndDay')}`;
  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={title}
      accessibilityHint="Tap to see the times of this day."
      testID={tID(`${testID}/call-btn`)}
      style={styles.bar}
      onPress={() => {
        // Sent ahead of `onPress`, so the tap is counted even if the handler fails or takes this
        // button off the screen.
        fireAnalyticEvent(isClient ? 'client_appt_nextavail' : 'guest_appt_nextavail');
        onPress();
      }}
    >
      <TextView
        size={15}
        font={Theme.fonts.PoppinsSemiBold}
        color={Theme.colors.text.newBlue}
        flex-s={1}
        testID={tID(`${testID}/nextavailable/hospitalname-txt`)}
      >
        {title}
      </TextView>
      <Icon
        source={IconAssets.ic_rightForward}
        size={22}
        accessibilityLabel="Status Icon"
        accessibilityHint="This is the image fo status icon"
        testID={tID(`${testID}/status/icn`)}
      />
    </TouchableView>
  );
}

/**
 * With `space-between` the title keeps to the left and the arrow to the right, at least 8 apart.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 48,
    margin: 12,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    borderRadius: 14,
    backgroundColor: Theme.colors.common.shadowBlue,
  },
});
