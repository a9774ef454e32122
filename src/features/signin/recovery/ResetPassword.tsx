import { useFocusEffect, useRoute, type RouteProp } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { NewPasswordField } from '@/components/accounts/NewPasswordField';
import { ResetPasswordSchema, withoutForbidden } from '@/components/accounts/passwordSchema';
import { IconAssets } from '@/components/assets';
import { LRVDotsAnimation } from '@/components/core/LRVDotsAnimation';
import { useForm } from '@/components/forms/useForm';
import { FieldError } from '@/components/inputs/field/FieldError';
import { NoticeCard } from '@/components/overlays/NoticeCard';
import { OpenEmailModal } from '@/components/overlays/OpenEmailModal';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { renewPassword } from '@/foundation/device/keptCredentials';
import { TextView } from '@/foundation/primitives';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo, useHeaderAction, type RouteParams } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { initResetPassword, initValidateToken } from '@/store/signin/requests';
import { setUpdatePassword } from '@/store/signin/slice';
import { RecoveryPage } from './RecoveryPage';

const FAILURE_SHOWS_FOR = 3000;

/** Takes a new password from a user who followed the link in our mail. */
export default function ResetPassword() {
  const { params } = useRoute<RouteProp<RouteParams, 'ResetPassword'>>();
  const token = params?.token ?? '';
  const dispatch = useAppDispatch();
  /** The address that the link was mailed to; nothing when that was before the app's start. */
  const askedFor = useAppSelector((state) => state.LOGIN_REDUCER.EMAIL_ID);
  const [link, setLink] = useState<'checking' | 'checked' | 'expired'>('checking');
  const [progress, setProgress] = useState<'sending' | 'failed' | 'done'>();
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
      const finish = (isValid: boolean) => isCurrent && setLink(isValid ? 'checked' : 'expired');
      setLink('checking');
      dispatch(
        initValidateToken({ TOKEN: token, onSuccess: finish, onFailure: () => finish(true) }),
      );
      return () => {
        isCurrent = false;
      };
    }, [dispatch, token]),
  );

  // The screen tells about a failure itself; the app's error sheet keeps quiet meanwhile.
  const isQuiet = progress === 'sending' || progress === 'failed';
  useEffect(() => {
    dispatch(setUpdatePassword(isQuiet));
    return () => void dispatch(setUpdatePassword(false));
  }, [dispatch, isQuiet]);

  useEffect(() => {
    if (progress !== 'failed') return;
    const timer = setTimeout(() => setProgress(undefined), FAILURE_SHOWS_FOR);
    return () => clearTimeout(timer);
  }, [progress]);

  const form = useForm({
    initialValues: { password: '', confirmPassword: '' },
    schema: ResetPasswordSchema,
    onSubmit: ({ password }) => {
      if (progress === 'sending') return;
      fireAnalyticEvent('Login_Reset_PW_Initiated');
      setProgress('sending');
      dispatch(
        initResetPassword({
          TOKEN: token,
          PASSWORD: password,
          onResetPasswordSuccess: (isChanged) => {
            setProgress(isChanged ? 'done' : 'failed');
            if (!isChanged) return;
            fireAnalyticEvent('Login_Reset_PW_Success');
            renewPassword({ emailaddress: askedFor, password });
          },
          onResetPasswordError: () => setProgress('failed'),
        }),
      );
    },
  });
  const { password, confirmPassword } = form.values;
  const isReady = form.isValid && form.isTouched;

  const leave = () => {
    setProgress(undefined);
    goTo('Login');
  };

  return (
    <RecoveryPage title={LoginTexts.UPDATE_YOUR_PASSWORD} isLoading={link === 'checking'}>
      <TextView
        size={15}
        color={Theme.colors.text.secondary}
        testID={tID('Login/ResetPassword/title')}
      >
        {LoginTexts.RESET_PASSWORD}
      </TextView>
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
      {progress === 'failed' && <FieldError>{LoginTexts.PASSWORD_REFUSED}</FieldError>}
      {progress === 'sending' ? (
        <LRVDotsAnimation width="100%" />
      ) : (
        <ContinueButton
          title={LoginTexts.NEXT}
          enabled={isReady}
          accessibilityHint={isReady ? 'Tap to update password' : 'Disabled'}
          testID={tID('Login/ResetPassword/next-btn')}
          onPress={form.submit}
        />
      )}
      <NoticeCard
        visible={link === 'expired'}
        title={LoginTexts.WHOOPS}
        titleTestID="Login/ResetPasswordModals/popup-title"
        message={LoginTexts.ERROR_MESSAGE}
        messageTestID="Login/ResetPasswordModals/popup-message"
        button={{
          title: LoginTexts.RETURN_TO_LOGIN,
          testID: 'Login/ResetPasswordModals/popup-btn',
          onPress: () => {
            setLink('checked');
            goTo('Login');
          },
        }}
      />
      <OpenEmailModal
        status={progress === 'done'}
        title={LoginTexts.SUCCESS}
        description={LoginTexts.SUCCESS_MESSAGE}
        imgIcon={IconAssets.enabled_cat}
        imgStatus
        centerBtnTitle="Login"
        onClose={leave}
        onClickable={leave}
      />
    </RecoveryPage>
  );
}
