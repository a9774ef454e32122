import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LRVButton } from '@/components/core/LRVButton';
import { useForm } from '@/components/forms/useForm';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { TextView } from '@/foundation/primitives';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useHeaderAction } from '@/navigation';
import { useAppDispatch } from '@/store';
import { initEmailID } from '@/store/signin/requests';
import { MailSentModal } from './MailSentModal';
import { NeedHelpModal } from './NeedHelpModal';
import { RecoveryPage } from './RecoveryPage';
import { ResetLinkEmailSchema } from './resetLinkSchema';

/** Welcomes a user of the earlier portal, who has to choose a new password first. */
export default function MigratedUser() {
  const dispatch = useAppDispatch();
  const [isSending, setIsSending] = useState(false);
  const [sheet, setSheet] = useState<'needHelp' | 'mailSent'>();
  const closeSheet = () => setSheet(undefined);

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

  const form = useForm({
    initialValues: { email: '' },
    schema: ResetLinkEmailSchema,
    onSubmit: ({ email }) => {
      if (isSending) return;
      setIsSending(true);
      dispatch(
        initEmailID({
          EMAIL_ID: email,
          onEmailSuccess: (userExists) => {
            setIsSending(false);
            setSheet(userExists ? 'mailSent' : 'needHelp');
          },
          onFailure: () => setIsSending(false),
        }),
      );
    },
  });
  const { email } = form.values;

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
      <TextView
        size={15}
        color={Theme.colors.text.secondary}
        testID={tID('login/migrated/link-txt')}
      >
        {LoginTexts.USE_EMAIL_WILL_SEND_LINK}
      </TextView>
      <LRVTextInput
        value={email}
        onChangetext={(text) => form.setValue('email', text)}
        placeholder="name@example.com"
        autoComplete="email"
        keyboardType="email-address"
        returnKeyType="send"
        onSubmitEditing={form.submit}
        applyInputBorder
        isValid={form.isValid}
        errorMessage={email ? form.errors.email : form.messageOf('email')}
        testID="MigratedUser/Email/TextInPut"
      />
      <LRVButton
        type={form.isValid ? 'bordered' : 'disabledGrey'}
        title={LoginTexts.SEND_MY_RESET_LINK}
        disabled={!form.isValid || isSending}
        showLoader={isSending}
        testID="MigratedUser/reset-link-btn"
        onPress={form.submit}
      />
      <LRVButton
        type="noBorderOrangeLarge"
        title={LoginTexts.FORGOT_EMAIL_LORVANE}
        testID="MigratedUser/forgot-btn"
        onPress={() => setSheet('needHelp')}
      />
      <NeedHelpModal visible={sheet === 'needHelp'} onClose={closeSheet} />
      <MailSentModal visible={sheet === 'mailSent'} onClose={closeSheet} />
    </RecoveryPage>
  );
}

const styles = StyleSheet.create({
  divider: { height: 1, backgroundColor: Theme.colors.common.horizontalGray },
});
