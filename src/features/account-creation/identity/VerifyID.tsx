import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components/core/LoadFailure';
import { Placeholder } from '@/components/core/Placeholder';
import { useLoad } from '@/components/core/useLoad';
import { useSend } from '@/components/core/useSend';
import { liveField } from '@/components/forms/liveField';
import { useForm } from '@/components/forms/useForm';
import { FieldError } from '@/components/inputs/field/FieldError';
import { phoneMask } from '@/components/inputs/field/mask';
import { LRVCheckBoxList } from '@/components/inputs/LRVCheckBoxList';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { trimPhoneNumber } from '@/foundation/rules/phone';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';
import { pxToPercent, tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo, leaveTo } from '@/navigation';
import { useTrace } from '@/platform/performance';
import { useAppDispatch, useAppSelector } from '@/store';
import { initFetchClientPetName, validateClientInfo } from '@/store/account-creation/requests';
import { setCreateClientInfo } from '@/store/account-creation/slice';
import type { ClientIdentity } from '@/store/account-creation/types';
import { isRefusal } from '@/store/api';
import { AccountStep } from '../shared/AccountStep';
import { identitySchema } from './identitySchema';
import {
  countFailedCheck,
  forgetFailedChecks,
  isRegistrationLocked,
  openVerifyIDFailed,
} from './registrationLock';

const FAILURE_OPENS_AFTER = 1000;
const buttonID = tID('createaccount/singupforlorvane/clientidtitle');
const placeholders = Array.from({ length: 8 }, (_, index) => index);

/** Has the person prove that they are the client: by phone number, ZIP code and a pet's name. */
export default function VerifyID() {
  const dispatch = useAppDispatch();
  const petNames = useAppSelector((state) => state.CREATE_ACCOUNT_REDUCER.CLIENT_PET_NAME);
  const { email } = useAppSelector((state) => state.CREATE_ACCOUNT_REDUCER.CREATE_CLIENT_INFO);
  /** The place in the list of names, for two pets may have the same name. */
  const [chosenPet, setChosenPet] = useState<number>();

  const [names, loadNames] = useLoad((onSuccess, onFailure) => {
    if (petNames.length > 0) return onSuccess();
    dispatch(initFetchClientPetName({ onSuccess, onFailure }));
  });

  useTrace('CreateAccountGuest.ValidatePetInformation');
  useEffect(() => void fireAnalyticEvent('Create_Acct_With_Id_Step2'), []);
  useFocusEffect(loadNames);

  const [isChecking, check] = useSend((end, answers: ClientIdentity) => {
    const confirm = () => {
      forgetFailedChecks();
      fireAnalyticEvent('create_acct_success_step3');
      end(() => goTo('CompleteOnlineProfile'));
    };
    const refuse = () => {
      countFailedCheck();
      fireAnalyticEvent('create_acct_valdatn_error_step3');
      setTimeout(() => end(openVerifyIDFailed), FAILURE_OPENS_AFTER);
    };

    fireAnalyticEvent('create_acct_setup_step4');
    dispatch(setCreateClientInfo({ email, phoneNumber: answers.phoneNumber }));
    dispatch(
      validateClientInfo({
        CLIENT_INFO: answers,
        onSuccess: (isConfirmed) => (isConfirmed ? confirm() : refuse()),
        onError: (failure) => (isRefusal(failure) ? refuse() : end()),
      }),
    );
  });

  const form = useForm({
    initialValues: { phoneNumber: '', zipCode: '', petName: '' },
    schema: identitySchema,
    onSubmit: (answers) => (isRegistrationLocked() ? openVerifyIDFailed() : check(answers)),
  });
  const phoneNumber = liveField(form, 'phoneNumber');
  const zipCode = liveField(form, 'zipCode', trimPhoneNumber);

  return (
    <AccountStep
      title={CreateAccountTexts.FOUND_YOU}
      titleTestID="createaccount/verifyid/title"
      text={CreateAccountTexts.CONFIRM_IDENTITY}
      textTestID="createaccount/verifyid/description"
      cancel={{ testID: buttonID, onPress: () => leaveTo('Login') }}
      next={{
        enabled: form.isValid,
        isWaiting: isChecking,
        accessibilityHint: form.isValid ? 'Enabled' : 'disabled',
        testID: buttonID,
        onPress: form.submit,
      }}
    >
      <View>
        <View style={styles.fields}>
          <View style={styles.phone}>
            <LRVTextInput
              {...phoneNumber}
              label={CreateAccountTexts.PHONE_NUMBER}
              placeholder="555-123-4567"
              showErrorMessage={false}
              mask={phoneMask}
              keyboardType="number-pad"
              autoComplete="tel"
              returnKeyType="next"
              testID={tID('createaccount/verifyid/phonenumber')}
            />
          </View>
          <View style={styles.zip}>
            <LRVTextInput
              {...zipCode}
              label={CreateAccountTexts.ZIPCODE}
              placeholder="12345"
              showErrorMessage={false}
              maxLength={5}
              keyboardType="number-pad"
              autoComplete="postal-code"
              returnKeyType="done"
              testID={tID('createaccount/verifyid/zipcode')}
            />
          </View>
        </View>
        {phoneNumber.errorMessage && (
          <FieldError testID={tID('verifyId/phoneNumber/error')}>
            {phoneNumber.errorMessage}
          </FieldError>
        )}
        {zipCode.errorMessage && (
          <FieldError testID={tID('verifyId/zipcode/error')}>{zipCode.errorMessage}</FieldError>
        )}
      </View>
      <TextView
        size={18}
        font={Theme.fonts.PoppinsSemiBold}
        color={Theme.colors.text.secondary}
        accessibilityRole="header"
        accessibilityHint="Required selection."
      >
        {CreateAccountTexts.CONFIRM_PETS_NAME}
      </TextView>
      {petNames.length > 0 ? (
        <View style={styles.names}>
          <LRVCheckBoxList
            data={petNames.map(({ label }, index) => ({ label, selected: index === chosenPet }))}
            onClick={(index) => {
              setChosenPet(index);
              form.setValue('petName', petNames[index].value);
            }}
          />
        </View>
      ) : names === 'loading' ? (
        <View style={styles.placeholders}>
          {placeholders.map((index) => (
            <Placeholder key={index} height={50} />
          ))}
        </View>
      ) : (
        <LoadFailure what="pets" message="We couldn’t load the pets’ names." onRetry={loadNames} />
      )}
    </AccountStep>
  );
}

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', justifyContent: 'space-between' },
  phone: { width: '58%' },
  zip: { width: '35%' },
  // The halo around a chosen row reaches beyond the column, as that of a field does.
  names: { gap: 4, marginHorizontal: pxToPercent(-3) },
  placeholders: { gap: 10 },
});
