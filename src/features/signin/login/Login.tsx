import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, StyleSheet, Text, View, type TextInput } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { LRVButton } from '@/components/core/LRVButton';
import { LRVDotsAnimation } from '@/components/core/LRVDotsAnimation';
import { useForm } from '@/components/forms/useForm';
import { FieldError } from '@/components/inputs/field/FieldError';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { OpenEmailModal } from '@/components/overlays/OpenEmailModal';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { isTablet, tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { openMailInbox } from '@/platform/mailInbox';
import { useTrace } from '@/platform/performance';
import { store, useAppSelector } from '@/store';
import type { Credentials } from '@/store/signin/types';
import { ForgotPasswordModal } from '../recovery/ForgotPasswordModal';
import { BiometricButton } from './BiometricButton';
import { EnrolmentSheet } from './EnrolmentSheet';
import { FieldLabel } from './FieldLabel';
import { FingerPrintErrorModal } from './FingerPrintErrorModal';
import { GuestLinks } from './GuestLinks';
import { readCredentials } from './keptCredentials';
import { LockedAccountSheet } from './LockedAccountSheet';
import { LoginHelpSheet } from './LoginHelpSheet';
import { LoginSchema } from './loginSchema';
import { LogoBand } from './LogoBand';
import { RememberMe } from './RememberMe';
import { useSensor } from './useSensor';
import { useSignIn } from './useSignIn';
import { ValidationErrorModal } from './ValidationErrorModal';

type Sheet =
  'biometricsNeedUserName' | 'emailSent' | 'forgotPassword' | 'help' | 'incomplete' | 'locked';

const SHEET_IS_GONE = 500;
const NOTHING: Credentials = { emailaddress: '', password: '' };

/** Waits here, in memory only, while a lost connection takes every screen down. */
let typed = NOTHING;

/** The app's front door: signs a client in, and shows guests around. */
export default function Login() {
  const wasRemembered = useAppSelector((state) => state.PERSIST_REDUCER.REMEMBER_ME);
  const usesBiometrics = useAppSelector((state) => state.PERSIST_REDUCER.BIOMETRIC_AUTH);

  const [isRemembered, setIsRemembered] = useState(wasRemembered);
  const [sheet, setSheet] = useState<Sheet>();
  const closeSheet = () => setSheet(undefined);
  const passwordField = useRef<TextInput>(null);

  const { isSigningIn, hasFailed, forgetFailure, signIn, offer, closeOffer } = useSignIn({
    isRemembered,
    sensorType: useSensor(),
    onLocked: () => setSheet('locked'),
  });
  const form = useForm({
    initialValues: { ...typed },
    schema: LoginSchema,
    onSubmit: (values) => signIn(values),
  });
  const { emailaddress, password } = form.values;
  const nameError = emailaddress ? form.errors.emailaddress : undefined;

  const fillIn = useEffectEvent((kept: Credentials | undefined) => {
    if (!kept || emailaddress || password) return;
    form.setValues({ ...kept, password: wasRemembered ? kept.password : '' });
  });
  useEffect(() => {
    if (wasRemembered || usesBiometrics) readCredentials().then((kept) => fillIn(kept));
    // Once: whoever empties the fields wants them empty.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const keepTyped = useEffectEvent(() => {
    typed = store.getState().PERSIST_REDUCER.IS_AUTHORIZED ? NOTHING : form.values;
  });
  useEffect(() => () => keepTyped(), []);

  useTrace('Login');

  const flipRemembered = () => {
    fireAnalyticEvent('Login_Screen_Remember_Me');
    setIsRemembered(!isRemembered);
  };

  const logIn = () => {
    if (isSigningIn) return;
    Keyboard.dismiss();
    fireAnalyticEvent('Login_Start');
    if (!form.isValid) setSheet('incomplete');
    form.submit();
  };

  const showEmailSent = () => {
    closeSheet();
    setTimeout(() => setSheet('emailSent'), SHEET_IS_GONE);
  };

  return (
    <ScrollContainerView automaticallyAdjustKeyboardInsets style={styles.screen}>
      <LogoBand />
      <View style={styles.card}>
        <View style={styles.column}>
          <View style={styles.row}>
            <TextView
              size={20}
              font={Theme.fonts.GTWalsheimBold}
              color={Theme.colors.text.navyBold}
              accessibilityRole="header"
              style={styles.title}
            >
              {LoginTexts.LOGIN_TO_LORVANE_TITLE}
            </TextView>
            <BiometricButton
              typed={form.values}
              signIn={signIn}
              submitForm={(notice) => (form.isValid ? signIn(form.values, true) : setSheet(notice))}
            />
          </View>
          <View>
            <FieldLabel
              label={LoginTexts.EMAIL_ADDRESS}
              help={{
                text: LoginTexts.LOGIN_HELP,
                label: 'Login Help',
                testID: 'login/needhelp-txt',
                onPress: () => {
                  fireAnalyticEvent('Login_Help');
                  setSheet('help');
                },
              }}
            />
            <LRVTextInput
              value={emailaddress}
              onChangetext={(text) => form.setValue('emailaddress', text)}
              onFocus={forgetFailure}
              placeholder={LoginTexts.ENTER_USERNAME_EMAIL}
              maxLength={320}
              autoComplete="username"
              keyboardType="email-address"
              returnKeyType="next"
              onSubmitEditing={() => passwordField.current?.focus()}
              applyInputBorder
              isInvalid={!!nameError}
              testID={tID('login/email')}
            />
            {nameError && (
              <FieldError
                accessibilityLabel={LoginTexts.USERNAME_RULE_SPOKEN}
                testID={tID('verifyId/phoneNumber/error')}
              >
                {nameError}
              </FieldError>
            )}
          </View>
          <View>
            <FieldLabel
              label={LoginTexts.PASSWORD}
              help={{
                text: LoginTexts.FORGOT_PASSWORD_HELP,
                label: LoginTexts.FORGOT_PASSWORD_HELP,
                testID: 'login/forgotBtn',
                onPress: () => {
                  fireAnalyticEvent('Login_Forgot_Password');
                  setSheet('forgotPassword');
                },
              }}
            />
            <LRVTextInput
              inputRef={passwordField}
              value={password}
              onChangetext={(text) => form.setValue('password', text)}
              onFocus={forgetFailure}
              placeholder={LoginTexts.ENTER_PASSWORD}
              maxLength={64}
              secureTextEntry
              autoComplete="current-password"
              returnKeyType="go"
              onSubmitEditing={logIn}
              applyInputBorder
              isInvalid={hasFailed}
              testID={tID('login/password')}
            />
            {hasFailed && (
              <FieldError testID={tID('verifyId/phoneNumber/error')}>
                <Text style={styles.hmm}>{LoginTexts.HMM}</Text>
                {LoginTexts.LOGIN_ERROR}
              </FieldError>
            )}
          </View>
          <View style={styles.row}>
            <RememberMe isTicked={isRemembered} onPress={flipRemembered} />
            <View style={styles.button}>
              {isSigningIn ? (
                <LRVDotsAnimation />
              ) : (
                <LRVButton
                  type={form.isValid ? 'borderedFilledOrange' : 'disabledWithFilled'}
                  title={LoginTexts.LOGIN}
                  height={48}
                  disabled={!form.isValid}
                  accessibilityHint={
                    form.isValid
                      ? 'Enabled'
                      : 'Disabled. Enter both username and password to continue'
                  }
                  testID={tID('login/button')}
                  onPress={logIn}
                />
              )}
            </View>
          </View>
          <View style={styles.divider} />
          <GuestLinks />
        </View>
      </View>

      <LoginHelpSheet visible={sheet === 'help'} onClose={closeSheet} />
      <LockedAccountSheet visible={sheet === 'locked'} onClose={closeSheet} />
      <ValidationErrorModal status={sheet === 'incomplete'} onClose={closeSheet} />
      <FingerPrintErrorModal status={sheet === 'biometricsNeedUserName'} onClose={closeSheet} />
      <EnrolmentSheet offer={offer} onClose={closeOffer} />
      <ForgotPasswordModal
        status={sheet === 'forgotPassword'}
        onClose={closeSheet}
        onSuccess={showEmailSent}
      />
      <OpenEmailModal
        status={sheet === 'emailSent'}
        title={LoginTexts.EMAILSENT}
        description={LoginTexts.FORGOTPASSWORD_DESC}
        imgIcon={IconAssets.enabled_cat}
        imgStatus
        onClose={closeSheet}
        onClickable={() => {
          closeSheet();
          openMailInbox();
        }}
      />
    </ScrollContainerView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Theme.colors.background.orange },
  card: {
    flexGrow: 1,
    alignItems: 'center',
    paddingHorizontal: 20,
    paddingVertical: 24,
    borderTopLeftRadius: 35,
    borderTopRightRadius: 35,
    backgroundColor: Theme.colors.background.secondary,
  },
  column: { width: isTablet ? '80%' : '100%', gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { flexShrink: 1 },
  hmm: { fontFamily: Theme.fonts.PoppinsBold },
  button: { width: '42%' },
  divider: {
    width: '90%',
    height: 2,
    alignSelf: 'center',
    backgroundColor: Theme.colors.common.horizontalGray,
  },
});
