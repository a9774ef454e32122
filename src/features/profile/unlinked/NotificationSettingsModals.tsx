/*
 * Shows one of two notices that send the user to the phone's settings. Both are thin wrappers that
 * fix the wish and pass the rest to SettingsNotice, where that one word goes into the message and
 * the test IDs. The parent owns the open state.
 */
import { NoticeCard } from '@/components/overlays/NoticeCard';

interface NotificationSettingsModalProps {
  /** Whether the sheet is open. */
  status: boolean;
  /**
   * Called when the card asks to be closed, not when the button is pressed; a parent that wants
   * the sheet gone after the button must close it in onClickable.
   */
  onClose: () => void;
  /** "Open settings". */
  onClickable: () => void;
  testID: string;
}

export const NotificationSettingsEnableModal = (props: NotificationSettingsModalProps) => (
  <SettingsNotice {...props} wish="enable" />
);

export const NotificationSettingsDisableModal = (props: NotificationSettingsModalProps) => (
  <SettingsNotice {...props} wish="disable" />
);

/** Leads to the phone's settings, which alone can allow or forbid notifications. */
const SettingsNotice = ({
  status,
  onClose,
  onClickable,
  testID,
  wish,
}: NotificationSettingsModalProps & { wish: 'enable' | 'disable' }) => (
  <NoticeCard
    visible={status}
    testID={testID}
    message={`Please go to your device settings to ${wish} push notifications.`}
    messageTestID={`profile/settings/notification-modal-${wish}/desc`}
    button={{
      title: 'Open settings',
      testID: `profile/settings/notification-modal-${wish}/opensettings`,
      onPress: onClickable,
    }}
    onRequestClose={onClose}
  />
);
