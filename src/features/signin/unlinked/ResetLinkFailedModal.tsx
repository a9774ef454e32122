import { NoticeCard } from '@/components/overlays/NoticeCard';
import { TextView } from '@/foundation/primitives';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { openLink } from '@/platform/links';

interface ResetLinkFailedModalProps {
  visible: boolean;
  onClose: () => void;
}

/** No account has the typed address. */
export const ResetLinkFailedModal = ({ visible, onClose }: ResetLinkFailedModalProps) => (
  <NoticeCard
    visible={visible}
    title={CreateAccountTexts.WHOOPS}
    titleTestID="login/needhelp/emailfailedmodal/header"
    message="That email isn’t in our system."
    messageTestID="login/needhelp/emailfailedmodal/desc"
    button={{
      title: LoginTexts.OKAY,
      testID: 'login/needhelp/emailfailedmodal/openemail',
      onPress: onClose,
    }}
    onRequestClose={onClose}
    closeButton={{
      hint: 'Click to close the Popup',
      testID: 'login/needhelp/emailfailedmodal/close',
      iconTestID: 'login/resent-link-failed-popup/close',
      onPress: onClose,
    }}
  >
    <TextView {...line}>
      {'Try a different email, '}
      <TextView
        {...line}
        text-dl="underline"
        accessibilityRole="button"
        testID="login/needhelp/mobilenumber"
        onPress={() => openLink(`tel:${LoginTexts.SUPPORT_NUMBER}`)}
      >
        {'contact support '}
      </TextView>
      {'or '}
      <TextView {...line} testID={tID('login/needhelp/emailfailedmodal/tel')}>
        {'create your MyLorvane account '}
      </TextView>
      now.
    </TextView>
  </NoticeCard>
);

const line = { size: 15, align: 'center', color: Theme.colors.text.secondary } as const;
