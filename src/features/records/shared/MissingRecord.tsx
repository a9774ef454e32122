/*
 * Closes a record list with a line about missing records and, where a phone number is known, a
 * button that opens the dial pad. The hospital and whether it is the preferred one come from one
 * hook, and both the wording and the number follow from them.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { IconButton } from '@/components/core/IconButton';
import { useOwnHospital } from '@/components/hospitals/useOwnHospital';
import { openDialPad } from '@/foundation/device/contact';
import { TextView } from '@/foundation/primitives';
import { trimPhoneNumber } from '@/foundation/rules/phone';
import { recordConstants } from '@/foundation/tables/texts/recordConstants';
import { Theme } from '@/foundation/theme/Theme';

/** Ends a record list: who misses a record calls the hospital. */
export function MissingRecord() {
  const { hospital, isPreferred } = useOwnHospital();
  // The hospital may be undefined; without a number the text stays and the button is left out.
  const phone = trimPhoneNumber(hospital?.PhoneNumber);
  const words = isPreferred ? 'preferred hospital.' : 'last visted hospital.';
  // Built once for the screen and the spoken label, so that the two cannot drift apart.
  const text = `${recordConstants.IS_THIS_ERROR} ${recordConstants.TEXT_FOR_LAST_VISIT} ${words}`;

  return (
    <View style={styles.row}>
      <View accessible accessibilityLabel={`${text}.Tap to call`} style={styles.text}>
        <TextView
          size={15}
          font={Theme.fonts.PoppinsBold}
          color={Theme.colors.text.stongTextOrange}
        >
          {text}
        </TextView>
      </View>
      {phone && (
        <IconButton
          icon={IconAssets.call_Icon}
          size={24}
          accessibilityLabel="Call hospital"
          accessibilityHint="Tap to call hospital."
          onPress={() => openDialPad(phone)}
          testID="location-mapicon-btn"
          iconTestID="location-hosp-type-icon"
        />
      )}
    </View>
  );
}

/**
 * The text takes the room that the icon leaves, so long wording wraps instead of pushing the
 * button off the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  text: { flex: 1 },
});
