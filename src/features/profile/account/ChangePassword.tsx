/*
 * Shows the biometric login switch above a form that replaces the client's password. A submit goes
 * from the form through useSend to the store's request, whose callbacks decide what follows. On
 * success the page shows the saved state, renews the credentials kept on the phone and, after a
 * delay, ends the session. On a refusal it remembers the password that was turned down and marks
 * the fields until one of them changes. UnSavedPopup watches the same form, so leaving with typed
 * text raises a question first.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { object, string } from 'yup';
import { NewPasswordField } from '@/components/accounts/NewPasswordField';
import { newPassword, repeated, withoutForbidden } from '@/components/accounts/passwordSchema';
import { IconAssets } from '@/components/assets';
import { Held } from '@/components/core/Held';
import { Title } from '@/components/core/Title';
import { useMayBeDone } from '@/components/core/useMayBeDone';
import { useSend } from '@/components/core/useSend';
import { useForm } from '@/components/forms/useForm';
import { LRVPasswordRules } from '@/components/inputs/LRVPasswordRules';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { renewOwnPassword } from '@/foundation/device/keptCredentials';
import { TextView } from '@/foundation/primitives';
import { API_URLS } from '@/foundation/tables/endpoints';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goBack, useHeaderAction } from '@/navigation';
import { useTrace } from '@/platform/performance';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { isRefusal } from '@/store/api';
import { endSession } from '@/store/app/endSession';
import { initChangePassword } from '@/store/profile/requests';
import { UnSavedPopup } from '../forms/UnSavedPopup';
import { SAVED_SHOWS_FOR, SaveBar } from '../shared/SaveBar';
import { BiometricLogin } from './BiometricLogin';

/**
 * The current password just has to be filled in; whether it is right is for the service to say.
 * The new one must meet the shared rules, and the confirmation must repeat it.
 */
const updatePasswordSchema = object({
  currentPassword: string().required('Field cannot be blank'),
  newPassword,
  confirmPassword: repeated('newPassword'),
});

/** Signing in by finger or face, and a new password, which the client then signs in with. */
export default function ChangePassword() {
  const dispatch = useAppDispatch();
  // The object itself matters, not just its contents: the delayed sign-out below compares it by
  // reference with what the store holds then.
  const user = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO);
  // Never set back to false. The bar checks it before isSaving, so 'saved' shows even though the
  // sending has not ended yet.
  const [isSaved, setIsSaved] = useState(false);
  /** The new password that the service did not take. */
  const [refused, setRefused] = useState<string>();
  // Lets the keyboard's return key move on from the current password to the new one, and from
  // there to the confirmation.
  const newField = useRef<TextInput>(null);
  const confirmField = useRef<TextInput>(null);
  useTrace('ChangePasswordScreen');

  useHeaderAction({
    left: {
      icon: IconAssets.ic_left_arrow_blue,
      goTo: 'back',
      testId: tID('Profile/ChangePassword/header/left-btn'),
      label: 'Back',
      hint: 'Tap here to go to previous screen.',
    },
  });

  useEffect(() => {
    fireAnalyticEvent('PasswordSecurity_ScreenView');
  }, []);

  const form = useForm({
    initialValues: { currentPassword: '', newPassword: '', confirmPassword: '' },
    schema: updatePasswordSchema,
    // The arrow function is needed because save is declared further down. Passing save itself
    // would read the constant before it is initialised and throw; here it is looked up on submit.
    onSubmit: (passwords) => save(passwords),
  });

  // Sending counts as going on until end is called. On success that happens after the delay, on a
  // failure at once.
  const [isSaving, save] = useSend((end, passwords: typeof form.values) => {
    const { currentPassword, newPassword, confirmPassword } = passwords;
    fireAnalyticEvent('PasswordSecurity_SaveClick');
    // Takes an earlier refusal off the screen while the new attempt runs, even if the same
    // password is sent again.
    setRefused(undefined);
    dispatch(
      initChangePassword({
        OldPassword: currentPassword,
        NewPassword: newPassword,
        ConfirmPassword: confirmPassword,
        UserName: `extranet\\${user?.UserName ?? ''}`,
        isUserExists: user?.ValidUser ?? false,
        // The kept credentials are renewed before the delay starts, not after it. The service has
        // already taken the new password, so the phone must hold it even if the session ends or
        // changes hands in the meantime.
        onChangePasswordSuccess() {
          setIsSaved(true);
          // The user is passed along so that an entry belonging to somebody else on this phone
          // stays as it is.
          renewOwnPassword(user, newPassword);
          // Leaves the saved state on screen for SAVED_SHOWS_FOR before signing out. The store is
          // read afresh when the timer fires, since the user captured here is the one who sent the
          // request. The comparison is by reference, so a replaced USER_INFO stops the sign-out
          // even if its contents are equal.
          setTimeout(() => {
            // Somebody else may have signed in meanwhile, and isn't signed out.
            if (store.getState().PERSIST_REDUCER.USER_INFO !== user) return;
            fireAnalyticEvent('PasswordSecurity_SaveSuccess');
            // Signing out is handed to end instead of being called here. If the client has gone to
            // another page by then, they stay signed in and are told of the success there.
            end(endSession, SettingsTexts.ADA_PASSWORD_SAVED_SUCCESSFULLY);
          }, SAVED_SHOWS_FOR);
        },
        onChangePasswordError(failure) {
          // When no answer came, the app's error sheet has said so.
          if (!isRefusal(failure)) return end();
          // Keeps the password that was sent, not the fields, so the marks follow what is typed
          // from now on.
          setRefused(newPassword);
          end(undefined, SettingsTexts.PASSWORD_NOT_CHANGED);
        },
      }),
    );
  });

  const mayBeSaved = useMayBeDone(API_URLS.CHANGE_PASSWORD);
  const { newPassword: typed, confirmPassword: repetition } = form.values;
  // True while both fields still hold the refused password. After 'BetterPaws!2' is refused,
  // typing 'BetterPaws!3' into either field makes it false. At the start refused is undefined,
  // which doesn't equal the empty fields, so nothing is marked.
  const isRefused = refused === typed && refused === repetition;
  // A mismatch is not reported for a confirmation that is still empty and untouched. It shows once
  // something is typed there, or once the field has been touched.
  const isDifferent =
    !!form.errors.confirmPassword && (repetition !== '' || !!form.touched.confirmPassword);

  // A refusal concerns both new password fields but is worded once: the first gets a single space
  // as its message, the second the text. Update needs a form that is both valid and touched, and
  // focusing the new password field already touches it.
  return (
    <WizardPage
      foot={
        <SaveBar
          progress={isSaved ? 'saved' : isSaving ? 'saving' : undefined}
          cancel={{
            accessibilityHint: SettingsTexts.ADA_CANCEL_HINT,
            testID: 'Profile/ChangePassword/cancel-btn',
            // Just goes back. Asking about typed text is left to UnSavedPopup, so the header's
            // back button needs no check of its own either.
            onPress() {
              fireAnalyticEvent('PasswordSecurity_ChangeCancelled');
              goBack();
            },
          }}
          save={{
            title: SettingsTexts.UPDATE,
            enabled: form.isValid && form.isTouched,
            accessibilityLabel: SettingsTexts.ADA_SAVE_PASSWORD_LABEL,
            accessibilityHint: SettingsTexts.ADA_SAVE_PASSWORD_HINT,
            testID: 'Profile/ChangePassword/save-btn',
            onPress: form.submit,
          }}
          saved={{
            accessibilityHint: SettingsTexts.ADA_PASSWORD_SAVED_SUCCESSFULLY,
            testID: 'createaccount/singupforlorvane/clientidtitle',
          }}
        />
      }
    >
      <Held style={styles.form}>
        <BiometricLogin />

        <Title size={20}>Update your password</Title>
        <LRVTextInput
          {...form.field('currentPassword', withoutForbidden)}
          // Never marked as valid, for only the service knows the current password.
          isValid={false}
          label={SettingsTexts.CURENT_PWD_LABEL}
          placeholder={SettingsTexts.CURENT_PWD_PLACEHOLDER}
          maxLength={64}
          secureTextEntry
          keyboardType="ascii-capable"
          autoComplete="current-password"
          returnKeyType="next"
          onSubmitEditing={() => newField.current?.focus()}
          testID={tID('Profile/ChangePassword/current-password-input')}
        />
        <NewPasswordField
          inputRef={newField}
          label={SettingsTexts.NEW_PWD_LABEL}
          placeholder={SettingsTexts.NEW_PWD_PLACEHOLDER}
          {...form.field('newPassword', withoutForbidden)}
          errorMessage={isRefused ? ' ' : ''}
          onFocus={() => form.touch('newPassword')}
          returnKeyType="next"
          onSubmitEditing={() => confirmField.current?.focus()}
          testID="Profile/ChangePassword/new-password-input"
        />
        <NewPasswordField
          inputRef={confirmField}
          label={SettingsTexts.CONFIRM_NEW_PWD_LABEL}
          placeholder={SettingsTexts.CONFIRM_NEW_PWD_PLACEHOLDER}
          {...form.field('confirmPassword', withoutForbidden)}
          errorMessage={
            (isDifferent && SettingsTexts.PASSWORDS_DO_NOT_MATCH) ||
            (isRefused && SettingsTexts.ERROR_MESSAGE) ||
            ''
          }
          returnKeyType="done"
          testID="Profile/ChangePassword/confirmPassword-input"
        />
        <View style={styles.rules}>
          <TextView
            size={15}
            color={Theme.colors.text.secondary}
            accessibilityLabel={SettingsTexts.ADA_PASSWORD_CRITERIA}
          >
            {SettingsTexts.RESET_PWD_INFO}
          </TextView>
          <LRVPasswordRules data={SettingsTexts.NEW_PASSWORD_RULES} passwordText={typed} />
        </View>
      </Held>
      <UnSavedPopup form={form} isSaving={isSaving} mayBeSaved={mayBeSaved} />
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12 },
  rules: { marginTop: 4 },
});
