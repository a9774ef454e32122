/*
 * Offers a switch for biometric sign-in and confirms in a sheet when it was turned on. On mount it
 * asks the platform whether biometrics are available, and it renders nothing until the answer is
 * yes. The state of the switch and the work of changing it belong to useOwnBiometrics; this
 * component calls flip and opens the sheet if the result is truthy.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Title } from '@/components/core/Title';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { useSheet } from '@/components/overlays/useSheet';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { queryBiometrics } from '@/platform/biometrics';
import { useOwnBiometrics } from './useOwnBiometrics';

/** Switches signing in by finger or face, where the phone can do that. */
export function BiometricLogin() {
  // Starts as false, so the section appears late on a phone that supports it instead of showing
  // briefly on one that doesn't.
  const [isOffered, setIsOffered] = useState(false);
  const { isOn, flip } = useOwnBiometrics();
  const { sheet, openSheet, closeSheet } = useSheet<'enabled'>();

  // Asked once per mount. If the query itself fails, the failure is logged and the section stays
  // hidden, just as if biometrics were unavailable.
  useEffect(() => {
    queryBiometrics().then(
      ({ available }) => setIsOffered(available),
      (failure) => console.log('Biometrics check failed:', failure),
    );
  }, []);

  // The event is logged before flip is awaited, so it counts presses and not successful changes. A
  // falsy result leaves the sheet closed.
  const press = async () => {
    fireAnalyticEvent('BiometricLogin_Toggle');
    if (await flip()) openSheet('enabled');
  };

  // The success event is logged when the sheet is dismissed, not when it opens.
  const closeSuccess = () => {
    fireAnalyticEvent('BiometricLogin_EnabledSuccess');
    closeSheet();
  };

  // Has to stay below the hooks: React needs the same hooks in the same order on each render, and
  // isOffered changes between renders.
  if (!isOffered) return null;
  // The state is announced through aria-checked on the touchable; the picture is hidden from
  // screen readers, so the switch isn't read out twice.
  return (
    <View style={styles.section}>
      <Title size={20}>Biometric login</Title>
      <View style={styles.box}>
        <View style={styles.words}>
          <TextView
            size={15}
            font={Theme.fonts.PoppinsSemiBold}
            color={Theme.colors.text.secondary}
          >
            {SettingsTexts.ADA_BIOMETRIC_SHEET_HEADER}
          </TextView>
          <TextView size={13}>{SettingsTexts.ADA_BIOMETRIC_SHEET_SUB_TITLE}</TextView>
        </View>
        <TouchableView
          style={styles.switch}
          accessibilityRole="switch"
          accessibilityLabel={`${SettingsTexts.ADA_ENABLE_BIOMETRIC_SWITCH} Switch`}
          accessibilityHint="Toggle the biometric"
          aria-checked={isOn}
          testID={tID('reachout/optsmsaction-btn')}
          onPress={press}
        >
          <ImageView
            source={isOn ? IconAssets.checkedToggle : IconAssets.unCheckedToggle}
            resizeMode="contain"
            accessible={false}
            style={styles.picture}
            testID={tID('reachout/optsmscheckbox-img')}
          />
        </TouchableView>
      </View>
      <LRVBottomSheet
        visible={sheet === 'enabled'}
        title={ENABLED}
        isShowHomeIndicator
        closeBtnAccessibilityLabel={SettingsTexts.ADA_CLOSE_SHEET_LABEL}
        closeBtnAccessibilityHint={SettingsTexts.ADA_CLOSE_SHEET_HINT}
        backDrop={closeSuccess}
      >
        <Title>{ENABLED}</Title>
        <TextView size={15} color={Theme.colors.text.secondary} style={styles.success}>
          {SettingsTexts.ADA_WOHOOO_BIOMETRIC}
        </TextView>
      </LRVBottomSheet>
    </View>
  );
}

/**
 * Used both as the sheet's title and as the heading inside it, so the two can't drift apart.
 */
const ENABLED = 'Biometric login enabled!';

/**
 * The touchable is at least 44 high while its picture is 32, which leaves a larger area to press
 * than what is drawn.
 */
const styles = StyleSheet.create({
  section: {
    gap: 12,
    marginBottom: 8,
    paddingBottom: 20,
    borderBottomWidth: 1,
    borderColor: Theme.colors.common.horizontalGray,
  },
  box: {
    ...cardFrame,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
  },
  words: { flex: 1, gap: 2 },
  switch: { minHeight: 44, justifyContent: 'center' },
  picture: { width: 56, height: 32, flexGrow: 0 },
  success: { marginTop: 10 },
});
