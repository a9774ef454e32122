import { useFocusEffect, useRoute, type RouteProp } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { NewPasswordField } from '@/components/accounts/NewPasswordField';
import { ResetPasswordSchema, withoutForbidden } from '@/components/accounts/passwordSchema';
import { IconAssets } from '@/components/assets';
import { Held } from '@/components/core/Held';
import { useSend } from '@/components/core/useSend';
import { useForm } from '@/components/forms/useForm';
import { FieldError } from '@/components/inputs/field/FieldError';
import { NoticeCard } from '@/components/overlays/NoticeCard';
import { OpenEmailModal } from '@/components/overlays/OpenEmailModal';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { renewPassword } from '@/foundation/device/keptCredentials';
import { TextView } from '@/foundation/primitives';
import { constants, UNSURE } from '@/foundation/tables/messages';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { leaveTo, useHeaderAction, type RouteParams } from '@/navigation';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { isRefusal, isUnsure, type Failure } from '@/store/api';
import { initResetPassword, initValidateToken } from '@/store/signin/requests';
import { setUpdatePassword } from '@/store/signin/slice';
import { RecoveryPage } from './RecoveryPage';

const REFUSAL_SHOWS_FOR = 3000;

type Link = 'checked' | 'expired' | 'unknown';

/** Takes a new password from a user who followed the link in our mail. */
export default function ResetPassword() {
  const { params } = useRoute<RouteProp<RouteParams, 'ResetPassword'>>();
  const token = params?.token ?? '';
  const dispatch = useAppDispatch();
  /** The address that the link was mailed to. Unknown when the app was started since. */
  const askedFor = useAppSelector((state) => state.LOGIN_REDUCER.EMAIL_ID);
  const [link, setLink] = useState<Link | 'checking'>('checking');
  const [failure, setFailure] = useState<Failure>();
  /** The message about the new password, once it is saved. */
  const [success, setSuccess] = useState('');
  const confirmField = useRef<TextInput>(null);

  useHeaderAction({
    left: {
      icon: IconAssets.ic_left_arrow_blue,
      goTo: 'Login',
      testId: tID('Login/ResetPassword/header/left-btn'),
      label: 'Back',
      hint: 'Tap here to navigate to Login',
    },
  });

  useFocusEffect(
    useCallback(() => {
      let isCurrent = true;
      checkLink(token, (found) => isCurrent && setLink(found));
      return () => {
        isCurrent = false;
        setLink('checking');
      };
    }, [token]),
  );

  const [isSending, send] = useSend((end, password: string) => {
    fireAnalyticEvent('Login_Reset_PW_Initiated');
    setFailure(undefined);
    const reset = (isLinkChecked: boolean) =>
      dispatch(
        initResetPassword({
          TOKEN: token,
          PASSWORD: password,
          isLinkChecked,
          onResetPasswordSuccess(current) {
            fireAnalyticEvent('Login_Reset_PW_Success');
            renewPassword({ emailaddress: askedFor, password: current });
            const isOther = current !== password;
            const words = isOther ? LoginTexts.RESET_AT_FIRST_TRY : LoginTexts.SUCCESS_MESSAGE;
            setSuccess(words);
            end(undefined, words);
          },
          onResetPasswordError(problem) {
            setFailure(problem);
            end(undefined, wordsFor(problem));
          },
        }),
      );
    // A link that doesn't count any more may have been used up by the last try, rather than have expired.
    const mayBeUsedUp = failure && isUnsure(failure);
    if (link === 'checked' || mayBeUsedUp) return reset(link === 'checked');
    // With a link that may have expired, a refusal would blame the new password.
    checkLink(token, (found) => {
      setLink(found);
      if (found === 'expired') end();
      else reset(found === 'checked');
    });
  });

  // The screen tells about a failure itself; the app's error sheet keeps quiet meanwhile.
  useEffect(() => {
    dispatch(setUpdatePassword(isSending));
    return () => void dispatch(setUpdatePassword(false));
  }, [dispatch, isSending]);

  useEffect(() => {
    if (!failure || !isRefusal(failure)) return;
    const timer = setTimeout(() => setFailure(undefined), REFUSAL_SHOWS_FOR);
    return () => clearTimeout(timer);
  }, [failure]);

  const form = useForm({
    initialValues: { password: '', confirmPassword: '' },
    schema: ResetPasswordSchema,
    onSubmit: ({ password }) => send(password),
  });
  const { password, confirmPassword } = form.values;
  const isReady = form.isValid && form.isTouched;

  const leave = () => leaveTo('Login');

  return (
    <RecoveryPage title={LoginTexts.UPDATE_YOUR_PASSWORD} isLoading={link === 'checking'}>
      <TextView
        size={15}
        color={Theme.colors.text.secondary}
        testID={tID('Login/ResetPassword/title')}
      >
        {LoginTexts.RESET_PASSWORD}
      </TextView>
      <Held style={styles.fields}>
        <NewPasswordField
          label={LoginTexts.CREATE_PASSWORD_PLACEHOLDER}
          {...form.field('password', withoutForbidden)}
          onFocus={() => form.touch('password')}
          returnKeyType="next"
          onSubmitEditing={() => confirmField.current?.focus()}
          testID="Login/ResetPassword/password-input"
        />
        <NewPasswordField
          inputRef={confirmField}
          label={LoginTexts.CONFIRM_PASSWORD_PLACEHOLDER}
          {...form.field('confirmPassword', withoutForbidden)}
          onFocus={() => form.touch('confirmPassword')}
          isValid={confirmPassword.length >= 9 && confirmPassword === password}
          returnKeyType="go"
          onSubmitEditing={form.submit}
          testID="Login/ResetPassword/confirmPassword-input"
        />
      </Held>
      {failure && <FieldError>{wordsFor(failure)}</FieldError>}
      <ContinueButton
        title={LoginTexts.NEXT}
        enabled={isReady}
        isWaiting={isSending}
        accessibilityHint={isReady ? 'Tap to update password' : 'Disabled'}
        testID={tID('Login/ResetPassword/next-btn')}
        onPress={form.submit}
      />
      <NoticeCard
        visible={link === 'expired' && !success}
        title={LoginTexts.WHOOPS}
        titleTestID="Login/ResetPasswordModals/popup-title"
        message={LoginTexts.ERROR_MESSAGE}
        messageTestID="Login/ResetPasswordModals/popup-message"
        button={{
          title: LoginTexts.RETURN_TO_LOGIN,
          testID: 'Login/ResetPasswordModals/popup-btn',
          onPress: leave,
        }}
      />
      <OpenEmailModal
        status={!!success}
        title={LoginTexts.SUCCESS}
        description={success}
        imgIcon={IconAssets.enabled_cat}
        imgStatus
        centerBtnTitle="Login"
        onClose={leave}
        onClickable={leave}
      />
    </RecoveryPage>
  );
}

/** Asks whether the link still counts. Its page can be used meanwhile, and without the answer. */
const checkLink = (TOKEN: string, finish: (found: Link) => void) =>
  store.dispatch(
    initValidateToken({
      TOKEN,
      isQuiet: true,
      onSuccess: (isValid) => finish(isValid ? 'checked' : 'expired'),
      onFailure: () => finish('unknown'),
    }),
  );

function wordsFor(failure: Failure) {
  if (isRefusal(failure)) return LoginTexts.PASSWORD_REFUSED;
  return isUnsure(failure) ? UNSURE.PASSWORD : constants.TOAST_MESSAGE;
}

const styles = StyleSheet.create({ fields: { gap: 16 } });
