/*
 * Collects an e-mail address and a password, creates the online account and goes on to the page
 * about contact preferences. The form checks its values against profileSchema and hands them to
 * create, which first puts the address and the account in the store, because later steps read them
 * there, and then sends the request. A refusal marks the address as taken, while other failures
 * leave the form ready for another try. After a success the page stays shut for further
 * submissions. The client's ID and number must be in the store before this page opens.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { NewPasswordField } from '@/components/accounts/NewPasswordField';
import { withoutForbidden } from '@/components/accounts/passwordSchema';
import { useSend } from '@/components/core/useSend';
import { liveField } from '@/components/forms/liveField';
import { useForm } from '@/components/forms/useForm';
import { LRVPasswordRules } from '@/components/inputs/LRVPasswordRules';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo, leaveTo } from '@/navigation';
import { ask } from '@/platform/alert';
import { useTrace } from '@/platform/performance';
import { useAppDispatch, useAppSelector } from '@/store';
import { initCreateUserInfo } from '@/store/account-creation/requests';
import { setCreateClientInfo, setCreateUserInfo } from '@/store/account-creation/slice';
import type { NewUser } from '@/store/account-creation/types';
import { isRefusal } from '@/store/api';
import { signInName } from '@/store/signin/findAccount';
import { AccountStep } from '../shared/AccountStep';
import { oneLine } from '../shared/oneLine';
import { profileSchema } from './profileSchema';

const buttonID = tID('createaccount/singupforlorvane/clientidtitle');
/**
 * Used both under the e-mail field and as the message of a refused request, so it is joined into
 * one line once, when the module loads.
 */
const EMAIL_TAKEN = oneLine(CreateAccountTexts.THIS_EMAIL_IS_ALREADY_IN_USE);

/**
 * The part of the form that is sent. The form also holds confirmPassword, which serves only the
 * check and is dropped when create picks out its two fields.
 */
interface Login {
  email: string;
  password: string;
}

/** Makes the online account of a client who is known by now: an e-mail address and a password. */
export default function CompleteOnlineProfile() {
  const dispatch = useAppDispatch();
  // Holds what earlier steps found out: the client's ID, the client number and the contact
  // details.
  const client = useAppSelector((state) => state.CREATE_ACCOUNT_REDUCER);
  /** The account has been made: whoever comes back to this page can't change it any more. */
  const [isCreated, setIsCreated] = useState(false);
  // Set when the service refuses the address. It is cleared at the start of each try and when the
  // field gets an error of its own. That second reset happens during rendering, and its condition
  // is false in the next render, so it can't loop.
  const [isEmailTaken, setIsEmailTaken] = useState(false);
  // Focus on the password field shows the rules and focus on the confirmation hides them. Going to
  // the e-mail field changes nothing.
  const [showsRules, setShowsRules] = useState(false);

  useTrace('CreateAccountGuest.EnterEmailAndPassword');

  // The third state a request can end in, besides success and refusal, is a failure without an
  // answer about the address, so the callbacks below must keep those apart.
  const [isCreating, create] = useSend((end, { email, password }: Login) => {
    setIsEmailTaken(false);
    const account = {
      userName: `extranet\\${email}`,
      password,
      clientGUID: client.CLIENT_ID_FROM_API.ClientId,
      emailOptIn: false,
      accountNumber: client.LORVANE_CLIENT_ID_FROM_USER.LorvaneClientId,
    };
    // The spread keeps the phone number and the other details already known. CanweReachOutScreen
    // reads both the address and the number from here when it saves the preferences.
    dispatch(setCreateClientInfo({ ...client.CREATE_CLIENT_INFO, email }));
    // The last step signs in with this account.
    dispatch(setCreateUserInfo(account));
    dispatch(
      initCreateUserInfo({
        USER_INFO: account,
        // A second argument means that an earlier request had already made the account. The user
        // then gets a dialog with that account's name, since the form may hold another address or
        // password by now.
        onSuccess: (_, earlier) => {
          setIsCreated(true);
          fireAnalyticEvent('create_acct_complete');
          if (earlier) tellOfFirstTry(earlier);
          end(() => goTo('CanWeReachOut'), CreateAccountTexts.ACCOUNT_READY);
        },
        // Only a refusal is read as a taken address. A lost connection, for example, ends the wait
        // without blaming the address, and the same values can be sent again.
        onError: (failure) => {
          if (!isRefusal(failure)) return end();
          setIsEmailTaken(true);
          end(undefined, EMAIL_TAKEN);
        },
      }),
    );
  });

  // The schema compares password and confirmPassword, so these names must match its fields.
  const form = useForm({
    initialValues: { email: '', password: '', confirmPassword: '' },
    schema: profileSchema,
    onSubmit: create,
  });
  // Kept in a variable because its errorMessage is needed twice: for the reset below and, through
  // the spread, for the input itself.
  const email = liveField(form, 'email');
  // Whoever types another address reads no longer that the first one is taken, for this one may be free.
  if (isEmailTaken && email.errorMessage) setIsEmailTaken(false);

  // Continue opens only when the form is valid, has been touched and no account was made yet. Both
  // password fields pass their text through withoutForbidden, so characters it strips never reach
  // the form's values. The password field shows no error message of its own; the list of rules
  // follows what is typed instead.
  return (
    <AccountStep
      title={CreateAccountTexts.ALMOST_THERE_FINISH}
      titleTestID="createaccount/steps/completeonlineprofile/title"
      text={CreateAccountTexts.CREATE_A_USERNAME_AND_PASSWORD}
      isFootFixed
      cancel={{ testID: buttonID, onPress: () => leaveTo('Login') }}
      next={{
        enabled: form.isValid && form.isTouched && !isCreated,
        isWaiting: isCreating,
        testID: buttonID,
        onPress: form.submit,
      }}
    >
      <LRVTextInput
        {...email}
        label={CreateAccountTexts.USER_NAME}
        placeholder={CreateAccountTexts.EMAIL_FIELD_PLACE_HOLDER1}
        oopsErrorMsg={isEmailTaken ? EMAIL_TAKEN : ''}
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

/** The account was made by a first try, whose answer got lost. Other things were typed since. */
function tellOfFirstTry({ userName }: NewUser) {
  // The name comes from the account that exists and not from the form. It is stored with the
  // extranet prefix, so signInName turns it into what the user is to log in with.
  ask({
    title: CreateAccountTexts.ACCOUNT_READY,
    message: `It was created on your first try. Log in as ${signInName(userName)} with the password you entered then.`,
    buttons: [{ text: 'Okay' }],
  });
}
