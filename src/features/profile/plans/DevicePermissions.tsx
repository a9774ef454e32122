/*
 * Lists the permissions as cards and lets the user change one by way of a bottom sheet. Pressing a
 * card stores that permission and opens the sheet, whose text says whether the change turns it on
 * or off. Confirming closes the sheet and hands the stored permission to changePermission, which
 * differs by platform. Nothing here writes the new status: the list comes from
 * useDevicePermissions, which checks again when the user returns to the app.
 */
import { useState } from 'react';
import { IconAssets } from '@/components/assets';
import { LRVBasicDropsheet } from '@/components/overlays/LRVBasicDropsheet';
import { useSheet } from '@/components/overlays/useSheet';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import {
  DEVICE_PERMISSION_ITEMS,
  DevicePermissionsConstants as texts,
  type DevicePermission,
} from '@/foundation/tables/devicePermissions';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useHeaderAction } from '@/navigation';
import { useTrace } from '@/platform/performance';
import { changePermission } from './changePermission';
import { PermissionItem } from './PermissionItem';
import { useDevicePermissions } from './useDevicePermissions';

/** What the app may use of this phone, and the way to change it. */
export default function DevicePermissions() {
  // Holds the checked statuses, whereas the imported items serve only as the first value of the
  // chosen one below.
  const permissions = useDevicePermissions();
  const { sheet, openSheet, closeSheet, afterSheet } = useSheet<'update'>();
  /** The permission that the sheet is about. It stays set, for the sheet names it while it closes. */
  const [chosen, setChosen] = useState<DevicePermission>(DEVICE_PERMISSION_ITEMS[0]);
  useTrace('Device Permissions screen');

  useHeaderAction({
    left: {
      icon: IconAssets.ic_left_arrow_blue,
      goTo: 'back',
      testId: tID('profilelanding/devicepermissions//header/left-btn'),
      label: 'Back',
      hint: texts.backBunHintText,
    },
  });

  // Keeps the item as it was when pressed, status included, so the sheet's text and the later
  // change rest on the same status.
  const choose = (permission: DevicePermission) => {
    fireAnalyticEvent('DevicePermissions_ChangeIntent');
    fireAnalyticEvent('DevicePermissions_SettingsModalShown');
    setChosen(permission);
    openSheet('update');
  };

  // Goes through afterSheet instead of calling changePermission at once, because that may bring up
  // a system prompt, an alert or the settings, which should not meet the open sheet. The callback
  // uses the permission chosen at the press.
  const onDropSheetButtonClick = () => {
    fireAnalyticEvent('DevicePermissions_UpdateSettingsClick');
    closeSheet();
    afterSheet(() => changePermission(chosen));
  };

  // The sheet offers the opposite of the present status: for a camera that is on, the text ends in
  // "disable camera access."
  const wish = chosen.status ? 'disable' : 'enable';

  return (
    <WizardPage>
      <TextView
        size={15}
        color={Theme.colors.text.secondary}
        testID={tID('profilelanding/devicepermissions/clientidtitle')}
      >
        {SettingsTexts.DEVICE_PERMISSIONS_TITLE}
      </TextView>
      <PermissionItem
        items={permissions}
        testID={tID('profilelanding/devicepermissions/devicePermission/items')}
        onClick={choose}
      />
      <LRVBasicDropsheet
        visible={sheet === 'update'}
        headingTitle={texts.dropSheetHeadingTitle}
        contentText={`${texts.dropSheetContentText} ${wish} ${chosen.title.toLowerCase()}.`}
        buttonText={texts.dropSheetButtonText}
        noThanksLable={texts.NoThanksLabel}
        noThanksHint={texts.noThanksHint}
        closeBtnAccessibilityLabel={texts.Close}
        closeBtnAccessibilityHint={texts.closeBtnAccessibilityHint}
        onClickEnable={onDropSheetButtonClick}
        onClickNoThanks={() => {
          fireAnalyticEvent('DevicePermissions_NoThanksClick');
          closeSheet();
        }}
        onBackDrop={closeSheet}
      />
    </WizardPage>
  );
}
