import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LRVButton } from '@/components/core/LRVButton';
import { useIsHeld } from '@/components/core/useHold';
import { useSheet } from '@/components/overlays/useSheet';
import { TextView } from '@/foundation/primitives';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useHeaderAction } from '@/navigation';
import { MailSentModal } from './MailSentModal';
import { NeedHelpModal } from './NeedHelpModal';
import { RecoveryPage } from './RecoveryPage';
import { ResetLinkForm } from './ResetLinkForm';

/** Welcomes a user of the earlier portal, who has to choose a new password first. */
export default function MigratedUser() {
  const isHeld = useIsHeld();
  const { sheet, openSheet, closeSheet } = useSheet<'needHelp' | 'mailSent'>();

  useHeaderAction({
    left: {
      icon: IconAssets.ic_blue_back_arrow,
      goTo: 'back',
      testId: tID('Login/MigratedUser/header/left-btn'),
    },
    right: {
      icon: IconAssets.close,
      goTo: 'Login',
      testId: tID('Login/MigratedUser/header/right-btn'),
    },
  });

  return (
    <RecoveryPage
      title={LoginTexts.MIGRATED_USER_WELCOME_MSG}
      titleTestID={tID('login/migrated/welcome-lbl')}
    >
      <View style={styles.divider} />
      <TextView
        size={15}
        color={Theme.colors.text.secondary}
        testID={tID('login/migrated/password-txt')}
      >
        {LoginTexts.GET_READY_RESET_PASSWORD}
      </TextView>
      <View style={styles.divider} />
      <TextView
        size={15}
        color={Theme.colors.text.secondary}
        testID={tID('login/migrated/link-txt')}
      >
        {LoginTexts.USE_EMAIL_WILL_SEND_LINK}
      </TextView>
      <ResetLinkForm
        placeholder="name@example.com"
        onAnswer={(userExists) => openSheet(userExists ? 'mailSent' : 'needHelp')}
        fieldTestID="MigratedUser/Email/TextInPut"
        buttonTestID="MigratedUser/reset-link-btn"
      />
      <LRVButton
        type="noBorderOrangeLarge"
        title={LoginTexts.FORGOT_EMAIL_LORVANE}
        disabled={isHeld}
        testID={tID('MigratedUser/forgot-btn')}
        onPress={() => openSheet('needHelp')}
      />
      <NeedHelpModal visible={sheet === 'needHelp'} onClose={closeSheet} />
      <MailSentModal visible={sheet === 'mailSent'} onClose={closeSheet} />
    </RecoveryPage>
  );
}

const styles = StyleSheet.create({
  divider: { height: 1, backgroundColor: Theme.colors.common.horizontalGray },
});
