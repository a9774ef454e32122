import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { useLowerEdge } from '@/components/containers/useLowerEdge';
import { Held } from '@/components/core/Held';
import { useAnnouncement } from '@/components/core/useAnnouncement';
import { useForm } from '@/components/forms/useForm';
import { FieldError } from '@/components/inputs/field/FieldError';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { OpenEmailModal } from '@/components/overlays/OpenEmailModal';
import { useSheet } from '@/components/overlays/useSheet';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { openMailInbox } from '@/platform/mailInbox';
import { useTrace } from '@/platform/performance';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { endSession } from '@/store/app/endSession';
import { setPasswordChanged } from '@/store/signin/slice';
import type { Credentials } from '@/store/signin/types';
import { ForgotPasswordModal } from '../recovery/ForgotPasswordModal';
import { BiometricButton } from './BiometricButton';
import { EnrolmentSheet } from './EnrolmentSheet';
import { FieldLabel } from './FieldLabel';
import { FingerPrintErrorModal } from './FingerPrintErrorModal';
import { GuestLinks } from './GuestLinks';
import { LockedAccountSheet } from './LockedAccountSheet';
import { LoginHelpSheet } from './LoginHelpSheet';
import { LoginSchema } from './loginSchema';
import { LogoBand } from './LogoBand';
import { RememberMe } from './RememberMe';
import { UNSEEN_PASSWORD, withoutDots } from './unseenPassword';
import { useRemembered } from './useRemembered';
import { useSensor } from './useSensor';
import { useSignIn, type Offer } from './useSignIn';
import { ValidationErrorModal } from './ValidationErrorModal';

const { darkTxtRed } = Theme.colors.text;

type Sheet =
  'biometricsNeedUserName' | 'emailSent' | 'forgotPassword' | 'help' | 'incomplete' | 'locked';

const NOTHING: Credentials = { emailaddress: '', password: '' };

/** What was typed into the form, kept in memory only: a lost connection takes every screen down. */
let typed = NOTHING;

/** The app's front door: signs a client in, and shows guests around. */
export default function Login() {
  const dispatch = useAppDispatch();
  const isInFront = useIsFocused();
  const signOutReason = useAppSelector((state) => state.APP_REDUCER.SIGN_OUT_REASON);
  const isPasswordChanged = useAppSelector((state) => state.LOGIN_REDUCER.PASSWORD_CHANGED);
  useAnnouncement(signOutReason);
  const paddingBottom = useLowerEdge();
  const passwordField = useRef<TextInput>(null);
  /** One of the named sheets, or an offer of biometrics, which opens the sheet for that. */
  const { sheet, openSheet, closeSheet, afterSheet } = useSheet<Sheet | Offer>();

  const form = useForm({
    initialValues: { ...typed },
    schema: LoginSchema,
    onSubmit: (values) => signIn(values),
  });
  const { emailaddress, password } = form.values;
  const nameError = emailaddress ? form.errors.emailaddress : undefined;
  const remembered = useRemembered(form);
  const { isSigningIn, hasFailed, forgetFailure, signIn } = useSignIn({
    isRemembered: remembered.isRemembered,
    sensorType: useSensor(),
    onOldPassword: remembered.askForPassword,
    onLocked: () => openSheet('locked'),
    onOffer: openSheet,
  });

  useEffect(() => {
    const { USER_INFO, USER_PROFILE, IS_AUTHORIZED } = store.getState().PERSIST_REDUCER;
    // Whoever has left the page or the app before answering the offer of biometrics is only half signed in.
    if (isInFront && (USER_INFO || USER_PROFILE) && !IS_AUTHORIZED) endSession();
  }, [isInFront]);

  // A mailed link has led to a new password. The answer may come when this page is in front again.
  const forgetOldPassword = useEffectEvent(() => {
    dispatch(setPasswordChanged({ PASSWORD_CHANGED: false }));
    form.setValue('password', '');
    forgetFailure();
  });
  useEffect(() => {
    if (isInFront && isPasswordChanged) forgetOldPassword();
  }, [isInFront, isPasswordChanged]);

  const keepTyped = useEffectEvent(() => {
    typed = store.getState().PERSIST_REDUCER.IS_AUTHORIZED ? NOTHING : form.values;
  });
  useEffect(() => () => keepTyped(), []);

  useTrace('Login');

  const logIn = () => {
    // The keyboard's "go" key can still be pressed while the keyboard closes.
    if (isSigningIn) return;
    fireAnalyticEvent('Login_Start');
    if (!form.isValid) openSheet('incomplete');
    form.submit();
  };

  const field = (name: keyof Credentials, clean?: (text: string) => string) => ({
    ...form.field(name, clean),
    // No field is marked as valid, for only the services know that.
    isValid: false,
    onFocus: forgetFailure,
  });

  return (
    <ScrollContainerView automaticallyAdjustKeyboardInsets style={styles.screen}>
      <LogoBand />
      <View style={[styles.card, { paddingBottom }]}>
        <View style={styles.column}>
          <Held style={styles.fields}>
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
                submitForm={(notice) =>
                  form.isValid ? signIn(form.values, true) : openSheet(notice)
                }
              />
            </View>
            {!!signOutReason && (
              <TextView size={15} color={Theme.colors.text.secondary}>
                {signOutReason}
              </TextView>
            )}
            <View>
              <FieldLabel
                label={LoginTexts.EMAIL_ADDRESS}
                help={{
                  text: LoginTexts.LOGIN_HELP,
                  label: 'Login Help',
                  testID: 'login/needhelp-txt',
                  onPress: () => {
                    fireAnalyticEvent('Login_Help');
                    openSheet('help');
                  },
                }}
              />
              <LRVTextInput
                {...field('emailaddress')}
                onChangetext={remembered.changeName}
                errorMessage={nameError}
                showErrorMessage={false}
                placeholder={LoginTexts.ENTER_USERNAME_EMAIL}
                maxLength={320}
                autoComplete="username"
                keyboardType="email-address"
                returnKeyType="next"
                onSubmitEditing={() => passwordField.current?.focus()}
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
                    openSheet('forgotPassword');
                  },
                }}
              />
              <LRVTextInput
                inputRef={passwordField}
                {...field('password', withoutDots)}
                errorMessage={hasFailed ? ' ' : ''}
                placeholder={LoginTexts.ENTER_PASSWORD}
                maxLength={64}
                secureTextEntry
                hasEye={password !== UNSEEN_PASSWORD}
                autoComplete="current-password"
                returnKeyType="go"
                onSubmitEditing={logIn}
                testID={tID('login/password')}
              />
              {hasFailed && (
                <FieldError testID={tID('verifyId/phoneNumber/error')}>
                  <TextView size={14} font={Theme.fonts.PoppinsBold} color={darkTxtRed}>
                    {LoginTexts.HMM}
                  </TextView>
                  {LoginTexts.LOGIN_ERROR}
                </FieldError>
              )}
            </View>
          </Held>
          <View style={styles.row}>
            <Held style={styles.remember}>
              <RememberMe isTicked={remembered.isRemembered} onPress={remembered.flip} />
            </Held>
            <View style={styles.button}>
              <ContinueButton
                title={LoginTexts.LOGIN}
                enabled={form.isValid}
                isWaiting={isSigningIn}
                accessibilityHint={
                  form.isValid
                    ? 'Enabled'
                    : 'Disabled. Enter both username and password to continue'
                }
                testID={tID('login/button')}
                onPress={logIn}
              />
            </View>
          </View>
          <View style={styles.divider} />
          <Held>
            <GuestLinks />
          </Held>
        </View>
      </View>

      <LoginHelpSheet visible={sheet === 'help'} onClose={closeSheet} />
      <LockedAccountSheet visible={sheet === 'locked'} onClose={closeSheet} />
      <ValidationErrorModal status={sheet === 'incomplete'} onClose={closeSheet} />
      <FingerPrintErrorModal status={sheet === 'biometricsNeedUserName'} onClose={closeSheet} />
      <EnrolmentSheet
        offer={typeof sheet === 'object' ? sheet : undefined}
        onClose={closeSheet}
        afterSheet={afterSheet}
      />
      <ForgotPasswordModal
        status={sheet === 'forgotPassword'}
        onClose={closeSheet}
        onSuccess={() => openSheet('emailSent')}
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
    paddingTop: 24,
    borderTopLeftRadius: 35,
    borderTopRightRadius: 35,
    backgroundColor: Theme.colors.background.secondary,
  },
  column: { width: '100%', maxWidth: 640, gap: 16 },
  fields: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { flexShrink: 1 },
  remember: { flexShrink: 1 },
  button: { width: '42%' },
  divider: {
    width: '90%',
    height: 2,
    alignSelf: 'center',
    backgroundColor: Theme.colors.common.horizontalGray,
  },
});
