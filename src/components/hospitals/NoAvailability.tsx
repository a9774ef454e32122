/*
 * Shows a notice and, below it, a bar that opens the dialler. The number is formatted once, and
 * that one text feeds both the line on the bar and the `tel:` link. A press first tells the owner
 * through `onCall`, then opens the link. Nothing is stored here, so what is shown follows from the
 * props alone.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TextView, TouchableView } from '@/foundation/primitives';
import { formatPhoneNumber } from '@/foundation/rules/phone';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { openLink } from '@/platform/links';

interface NoAvailabilityProps {
  /**
   * Heard but not drawn: it goes into the spoken label of the call bar.
   */
  locationName?: string;
  /**
   * May be absent or null; it goes through `formatPhoneNumber` before it is shown or put into the
   * link.
   */
  phoneNumber?: string | null;
  /** Told just before the phone's dialler opens. */
  onCall?: () => void;
  /**
   * The stem of the test IDs in both the notice and the call bar.
   */
  testID: string;
}

/** No time is free online; the hospital's telephone number is the way on. */
export function NoAvailability({ locationName, phoneNumber, onCall, testID }: NoAvailabilityProps) {
  // A null or undefined result becomes an empty string, the one value that hides the number's line
  // below. A change of the format alters the link as well as the shown text.
  const phone = formatPhoneNumber(phoneNumber) ?? '';
  return (
    <View style={styles.box}>
      <View style={styles.notice}>
        <Icon
          source={IconAssets.ic_action_red}
          size={24}
          accessibilityLabel="Calendar Icon"
          accessibilityHint="Image of calendar"
          testID={tID(`${testID}/noavailable/appointment-icon`)}
        />
        <TextView
          size={14}
          color={Theme.colors.text.secondary}
          flex-s={1}
          testID={tID(`${testID}/noavailable/hospitalname-txt`)}
        >
          {CommonTexts.SLOT_NOT_AVAILABLE_SIXTY_DAYS}
        </TextView>
      </View>
      <TouchableView
        accessibilityRole="button"
        accessibilityLabel={`${locationName} call`}
        accessibilityHint="Tap here to open caller"
        testID={tID(`${testID}/call-btn`)}
        style={styles.bar}
        onPress={() => {
          // Comes before the link because the dialler may put the app in the background. The
          // optional call lets an owner leave `onCall` out without losing the link.
          onCall?.();
          openLink(`tel:${phone}`);
        }}
      >
        <View style={styles.texts}>
          <TextView
            size={14}
            font={Theme.fonts.PoppinsSemiBold}
            color={Theme.colors.text.newBlue}
            testID={tID(`${testID}/nextavailable/hospitalname-txt`)}
          >
            {CommonTexts.FOR_MORE_SCHEDULING}
          </TextView>
          {/* For who calls from another phone, or has none that dials. */}
          {phone !== '' && (
            <TextView size={14} color={Theme.colors.text.secondary}>
              {phone}
            </TextView>
          )}
        </View>
        <Icon
          source={IconAssets.call_Icon}
          size={40}
          accessibilityLabel="Status Icon"
          accessibilityHint="This is the image fo status icon"
          testID={tID(`${testID}/status/icn`)}
        />
      </TouchableView>
    </View>
  );
}

/**
 * `flex: 1` on the texts takes the width the icon leaves, which pushes the icon to the bar's right
 * end.
 */
const styles = StyleSheet.create({
  box: { padding: 12, gap: 10 },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 4 },
  bar: {
    minHeight: 52,
    paddingLeft: 16,
    paddingRight: 8,
    paddingVertical: 6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderRadius: 14,
    backgroundColor: Theme.colors.common.shadowBlue,
  },
  texts: { flex: 1 },
});
