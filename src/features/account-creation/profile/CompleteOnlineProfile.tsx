import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { NewPasswordField } from '@/components/accounts/NewPasswordField';
import { withoutForbidden } from '@/components/accounts/passwordSchema';
import { LRVButton } from '@/components/core/LRVButton';
import { LRVDotsAnimation } from '@/components/core/LRVDotsAnimation';
import { liveField } from '@/components/forms/liveField';
import { useForm } from '@/components/forms/useForm';
import { LRVPasswordRules } from '@/components/inputs/LRVPasswordRules';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo } from '@/navigation';
import { useTrace } from '@/platform/performance';
import { useAppDispatch, useAppSelector } from '@/store';
import { initCreateUserInfo } from '@/store/account-creation/requests';
import { setCreateClientInfo, setCreateUserInfo } from '@/store/account-creation/slice';
import { isRefusal } from '@/store/api';
import { AccountStep } from '../shared/AccountStep';
import { oneLine } from '../shared/oneLine';
import { profileSchema } from './profileSchema';

const buttonID = tID('createaccount/singupforlorvane/clientidtitle');

/** Makes the online account of a client who is known by now: an e-mail address and a password. */
export default function CompleteOnlineProfile() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const client = useAppSelector((state) => state.CREATE_ACCOUNT_REDUCER);
  /** An account is made once: coming back here changes it no more. */
  const [progress, setProgress] = useState<'creating' | 'created'>();
  const [isEmailTaken, setIsEmailTaken] = useState(false);
  const [showsRules, setShowsRules] = useState(false);

  useTrace('CreateAccountGuest.EnterEmailAndPassword');

  const create = ({ email, password }: { email: string; password: string }) => {
    if (progress) return;
    setProgress('creating');
    const account = {
      userName: `extranet\\${email}`,
      password,
      clientGUID: client.CLIENT_ID_FROM_API.ClientId,
      emailOptIn: false,
      accountNumber: client.LORVANE_CLIENT_ID_FROM_USER.LorvaneClientId,
    };
    dispatch(setCreateClientInfo({ ...client.CREATE_CLIENT_INFO, email }));
    // The last step signs in with it.
    dispatch(setCreateUserInfo(account));
    dispatch(
      initCreateUserInfo({
        USER_INFO: account,
        onSuccess: () => {
          setProgress('created');
          fireAnalyticEvent('create_acct_complete');
          if (navigation.isFocused()) goTo('CanWeReachOut');
        },
        onError: (failure) => {
          setProgress(undefined);
          if (isRefusal(failure)) setIsEmailTaken(true);
        },
      }),
    );
  };

  const form = useForm({
    initialValues: { email: '', password: '', confirmPassword: '' },
    schema: profileSchema,
    onSubmit: create,
  });
  const email = liveField(form, 'email');
  // Another address may be free; until one is complete there is something else to say.
  if (isEmailTaken && email.errorMessage) setIsEmailTaken(false);

  return (
    <AccountStep
      title={CreateAccountTexts.ALMOST_THERE_FINISH}
      titleTestID="createaccount/steps/completeonlineprofile/title"
      text={CreateAccountTexts.CREATE_A_USERNAME_AND_PASSWORD}
      cancelButton={
        <LRVButton
          type="borderOnlyShadowBlue"
          title={CreateAccountTexts.CANCEL}
          height={42}
          accessibilityHint="Returns to login screen."
          testID={buttonID}
          onPress={() => goTo('Login')}
        />
      }
      nextButton={
        progress === 'creating' ? (
          <LRVDotsAnimation />
        ) : (
          <ContinueButton
            enabled={form.isValid && form.isTouched && !progress}
            testID={buttonID}
            onPress={form.submit}
          />
        )
      }
    >
      <LRVTextInput
        {...email}
        label={CreateAccountTexts.USER_NAME}
        placeholder={CreateAccountTexts.EMAIL_FIELD_PLACE_HOLDER1}
        oopsErrorMsg={isEmailTaken ? oneLine(CreateAccountTexts.THIS_EMAIL_IS_ALREADY_IN_USE) : ''}
        oopsErrorMsgBoarder
        maxLength={320}
        keyboardType="email-address"
        autoComplete="email"
        returnKeyType="next"
        testID={tID('createaccount/steps/completeonlineprofile//email')}
      />
      <NewPasswordField
        {...liveField(form, 'password', withoutForbidden)}
        label={CreateAccountTexts.PASSWORD}
        placeholder={CreateAccountTexts.ENTER_PASSWORD}
        showErrorMessage={false}
        onFocus={() => setShowsRules(true)}
        accessibilityLbl={CreateAccountTexts.NEW_PASSWORD_PLACEHOLDER}
        accessibilityHintText={`Enter your ${CreateAccountTexts.NEW_PASSWORD_PLACEHOLDER}`}
        returnKeyType="next"
        testID="createaccount/steps/completeonlineprofile//password"
      />
      <NewPasswordField
        {...liveField(form, 'confirmPassword', withoutForbidden)}
        label={CreateAccountTexts.CONFIRM_PASSWORD}
        onFocus={() => setShowsRules(false)}
        accessibilityHintText="Enter your password again"
        returnKeyType="done"
        testID="createaccount/steps/completeonlineprofile/confirmPassword"
      />
      {showsRules && (
        <View>
          <TextView
            size={15}
            font={Theme.fonts.PoppinsSemiBold}
            color={Theme.colors.text.secondary}
          >
            {CreateAccountTexts.PLEASE_USE_A_PASSWORD}
          </TextView>
          <LRVPasswordRules
            data={CreateAccountTexts.PASSWORDS_RULES}
            passwordText={form.values.password}
          />
        </View>
      )}
    </AccountStep>
  );
}
