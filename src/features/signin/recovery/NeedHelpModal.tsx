import { BulletList } from '@/components/core/BulletList';
import { PhoneLink } from '@/components/core/PhoneLink';
import { NoticeCard } from '@/components/overlays/NoticeCard';
import { TextView } from '@/foundation/primitives';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

const id = (name: string) => tID(`login/migrateduser/needhelp/${name}`);

interface NeedHelpModalProps {
  visible: boolean;
  onClose: () => void;
}

/** For a user who doesn't know which e-mail address the account has. */
export const NeedHelpModal = ({ visible, onClose }: NeedHelpModalProps) => (
  <NoticeCard
    visible={visible}
    title={LoginTexts.NEED_HELP_FINDING_EMAIL}
    titleTestID="login/migrateduser/needhelp/header"
    button={{
      title: LoginTexts.OKAY,
      testID: 'login/migrateduser/needhelp/okay',
      onPress: onClose,
    }}
    closeButton={{
      hint: 'Tap here to close the Popup',
      testID: 'login/migrateduser/needhelp/close',
      iconTestID: 'login/need-help-popup/close',
      onPress: onClose,
    }}
  >
    <TextView
      size={15}
      font={Theme.fonts.PoppinsSemiBold}
      color={Theme.colors.text.secondary}
      testID={id('desc')}
    >
      {LoginTexts.QUICK_TIPS}
    </TextView>
    <BulletList
      items={[
        { text: LoginTexts.TRY_EMAIL_GET_ALL_EMAILS, testID: id('point1') },
        { text: LoginTexts.TRY_ASSOCIATED_EMAIL_ACCOUNTS, testID: id('point2') },
      ]}
    />
    <TextView size={15} color={Theme.colors.text.secondary} testID={id('point3')}>
      {LoginTexts.CONTACT_LORVANE_SUPPORT}
    </TextView>
    <TextView size={15} color={Theme.colors.text.secondary} testID={tID('login/v/needhelp/point4')}>
      {`${LoginTexts.SUPPORT_HOTLINE} `}
      <PhoneLink number={LoginTexts.SUPPORT_NUMBER} />
    </TextView>
  </NoticeCard>
);
