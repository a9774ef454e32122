/*
 * Shows a text button that leads to the Licenses screen. The bundler takes the .android file on
 * Android; elsewhere the import of LicensesRow gets the sibling that renders nothing, so the
 * settings page needs no platform check. Both must export the same name.
 */
import { StyleSheet } from 'react-native';
import { TextView, TouchableView } from '@/foundation/primitives';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo } from '@/navigation';

/** Opens the licenses of the packages in the app. */
export const LicensesRow = () => (
  <TouchableView
    style={styles.row}
    accessibilityRole="button"
    accessibilityLabel="License Info"
    accessibilityHint="Tap here to show OSS license info"
    testID={tID('settings/license-info-btn')}
    onPress={() => goTo('Licenses')}
  >
    <TextView
      size={15}
      font={Theme.fonts.PoppinsSemiBold}
      color={Theme.colors.text.newBlue}
      testID={tID('settings/license-info-txt')}
    >
      {SettingsTexts.OSS_LICENSE}
    </TextView>
  </TouchableView>
);

const styles = StyleSheet.create({
  row: { minHeight: 48, justifyContent: 'center' },
});
