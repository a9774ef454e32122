/*
 * Shows the push switch, the build number, the licenses row where there is one, and the logout
 * button at the foot. The switch displays a value from the store; a press flips that value at once
 * and opens a notice that leads to the phone's settings. The app itself can't grant or withdraw
 * the permission, which is why the flip and the notice go together. usePushSync is mounted here to
 * bring the stored value in line with the phone.
 */
import { StyleSheet, Switch, useWindowDimensions, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LRVButton } from '@/components/core/LRVButton';
import { usePushSync } from '@/components/core/usePushSync';
import { useSheet } from '@/components/overlays/useSheet';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { version } from '@/foundation/identity';
import { TextView } from '@/foundation/primitives';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import { getSwitchScale, tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useHeaderAction } from '@/navigation';
import { useTrace } from '@/platform/performance';
import { openAppSettings } from '@/platform/systemSettings';
import { useAppDispatch, useAppSelector } from '@/store';
import { endSession } from '@/store/app/endSession';
import { setPushNotificationEnable } from '@/store/app/persistSlice';
import { LicensesRow } from './LicensesRow';
import {
  NotificationSettingsDisableModal,
  NotificationSettingsEnableModal,
} from './NotificationSettingsModals';

const { background, common, text } = Theme.colors;

/** Push messages, the app's version, and the way out of the account. */
export default function Settings() {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector((state) => state.PERSIST_REDUCER.PUSH_NOTIFICATION_ENABLED);
  // One value stands for both notices, so they can't be open together.
  const { sheet, openSheet, closeSheet } = useSheet<'enable' | 'disable'>();
  // Read through a hook so that the switch is scaled anew when the window changes size, as on
  // rotation.
  const { height, width } = useWindowDimensions();
  const scale = getSwitchScale(height, width);
  usePushSync();
  useTrace('SettingScreen');

  useHeaderAction({
    left: {
      icon: IconAssets.ic_left_arrow_blue,
      goTo: 'back',
      testId: tID('settings/header/left-btn'),
    },
  });

  // The phone has the last word: the switch follows it once the user is back from its settings.
  const flip = () => {
    fireAnalyticEvent('profile_push_notifications');
    // isOn is still the value of this render, so the sheet names the change the user wants: with
    // the switch on, 'disable' opens and false is stored. Both lines read the same isOn, so the
    // dispatch doesn't affect the choice of sheet.
    openSheet(isOn ? 'disable' : 'enable');
    dispatch(setPushNotificationEnable(!isOn));
  };

  const openSettings = () => {
    // Closed before leaving the app, so that the user doesn't come back to a notice that has done
    // its job.
    closeSheet();
    openAppSettings();
  };

  // A scale transform changes how large the switch is drawn but not the room it takes in the row,
  // so the margin makes up for it: a scale of 1.5 adds 8 on each side, a scale of 1 adds nothing,
  // and 0.75 takes 4 away. Both notices stay mounted, and their status decides which one is
  // visible.
  return (
    <WizardPage
      foot={
        <LRVButton
          type="bordered"
          title={SettingsTexts.LOGOUT}
          accessibilityHint="Tap to sign out of the app"
          testID={tID('settings/log-out-btn')}
          onPress={endSession}
        />
      }
    >
      <View style={styles.row}>
        <TextView
          size={15}
          font={Theme.fonts.PoppinsSemiBold}
          color={text.secondary}
          testID={tID('settings/push-notification-txt')}
        >
          {SettingsTexts.PUSH_NOTIFICATIONS}
        </TextView>
        <Switch
          style={{ transform: [{ scale }], margin: 16 * (scale - 1) }}
          value={isOn}
          onValueChange={flip}
          trackColor={{ false: common.gray, true: background.orange }}
          thumbColor={background.secondary}
          // Only browsers read this one: they have a colour of their own for a switch that is on.
          {...{ activeThumbColor: background.secondary }}
          accessibilityLabel={SettingsTexts.PUSH_NOTIFICATIONS}
          accessibilityHint="Tap to allow or forbid push notifications"
          testID={tID('settings/push-notification-switch')}
        />
      </View>
      <TextView size={13} testID={tID('settings/build-number-txt')}>
        {`${SettingsTexts.BUILD} ${version}`}
      </TextView>
      <LicensesRow />

      <NotificationSettingsEnableModal
        status={sheet === 'enable'}
        onClose={closeSheet}
        onClickable={openSettings}
        testID="profile/settings/notification-enable-modal"
      />
      <NotificationSettingsDisableModal
        status={sheet === 'disable'}
        onClose={closeSheet}
        onClickable={openSettings}
        testID="profile/settings/notification-disable-modal"
      />
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 48,
  },
});
