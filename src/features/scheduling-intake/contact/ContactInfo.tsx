/*
 * Collects a guest's name, phone, email and marketing choices, keeps them in the schedule state
 * and leads on to EverythingLooksOk, directly or through a code sheet. Submitting stores the
 * values, withdraws an earlier proof if the contact changed, and then picks the next step. Losing
 * focus stores them the same way, so an edit that was never submitted also withdraws the proof.
 * Error messages of the app are hidden from submitting until the screen is left.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View, type TextInput } from 'react-native';
import { useForm } from '@/components/forms/useForm';
import { phoneMask } from '@/components/inputs/field/mask';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { useSheet } from '@/components/overlays/useSheet';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { continueHint } from '@/components/wizard/continueHint';
import { WizardHeader } from '@/components/wizard/WizardHeader';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { goTo } from '@/navigation';
import { startTrace } from '@/platform/performance';
import { useAppDispatch, useAppSelector } from '@/store';
import {
  setContactInfo,
  setOptinInfo,
  setOTPValidationStatus,
  setProcessSendOTP,
} from '@/store/scheduling/slice';
import type { ContactInfo as Contact } from '@/store/scheduling/types';
import { setHideErrorMsg } from '@/store/signin/slice';
import { CodeSheets, type CodeSheetName } from './codes/CodeSheets';
import { contactSchema, isMailboxNew, isOtherContact } from './contactRules';
import { MarketingChoices } from './MarketingChoices';
import { NameFields } from './NameFields';

/** Asks guests who they are, and has their phone or mailbox proved by a code. */
export default function ContactInfo() {
  const dispatch = useAppDispatch();
  const known = useAppSelector((state) => state.SCHEDULE_REDUCER.CONTACT_INFO);
  const isProved = useAppSelector((state) => state.SCHEDULE_REDUCER.OTP_VALIDATION_STATUS);
  const phoneField = useRef<TextInput>(null);
  const emailField = useRef<TextInput>(null);
  const { sheet, openSheet, closeSheet } = useSheet<CodeSheetName>();

  // Starts once, during the first render, and is stopped by the effect as soon as that render is
  // on screen, so it does not measure the time spent typing.
  const [trace] = useState(() => startTrace('MakeAppointmentGuest.EnterInformation'));
  useEffect(() => trace.stop(), [trace]);

  // proceed can be passed before its definition because function declarations are hoisted; as a
  // const arrow it would throw here.
  const form = useForm({ initialValues: { ...known }, schema: contactSchema, onSubmit: proceed });
  const { values, touch } = form;

  // Guests who come back find the form ready to go on.
  useEffect(() => {
    // canContinue asks for touched fields as well as valid ones, so stored values alone would
    // leave the button off. With one of the four missing nothing is marked, and the guest fills in
    // the form as usual.
    if (known.firstName && known.lastName && known.phone && known.email) {
      touch('firstName', 'lastName', 'phone', 'email');
    }
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  // Runs on submit and on leaving. An unchanged contact keeps its proof and the code process; the
  // contact and the choices are written either way.
  const keep = (contact: Contact) => {
    if (isOtherContact(known, contact)) {
      dispatch(setOTPValidationStatus(false));
      // A code that went to the old contact proves nothing any more.
      dispatch(setProcessSendOTP(''));
    }
    dispatch(setContactInfo(contact));
    // One consent covers both texts and calls: optUpdatesToEmail false with optConsent true gives
    // emailOptin false, smsOptin true and phoneCallOptin true.
    dispatch(
      setOptinInfo({
        emailOptin: contact.optUpdatesToEmail,
        smsOptin: contact.optConsent,
        phoneCallOptin: contact.optConsent,
      }),
    );
  };

  function proceed(contact: Contact) {
    Keyboard.dismiss();
    fireAnalyticEvent('Guest_Appt_Contactinfo_Step2');
    // The sheets tell about failures themselves; the app's error sheet could not show over them.
    dispatch(setHideErrorMsg(true));
    keep(contact);
    // known and isProved are still the values of this render, although keep has just dispatched
    // new ones. That is why the contact is compared again: after a changed phone number isProved
    // can still be true here, and on its own it would skip the code.
    if (isProved && !isOtherContact(known, contact)) return goTo('EverythingLooksOk');
    openSheet(isMailboxNew(known, contact) ? 'SendEmailOtp' : 'SendMobileOtp');
  }

  // The cleanup below is made once and would see only the first render's values. It calls through
  // this ref, which the effect refills after every render, so the latest input is what gets
  // stored.
  const leave = useRef(() => {});
  useEffect(() => {
    leave.current = () => {
      // What was typed is there again when the guest comes back from another step.
      keep(values);
      dispatch(setHideErrorMsg(false));
    };
  });
  // The callback must stay the same function; a new one on each render would run the cleanup, and
  // its dispatches, while the guest is still typing.
  useFocusEffect(useCallback(() => () => leave.current(), []));

  // An open sheet turns the button off, so it cannot submit a second time behind the sheet.
  const canContinue = form.isValid && form.isTouched && !sheet;

  return (
    <WizardPage
      title={CommonTexts.TELL_US_ABOUT_YOURSELF}
      titleTestID={tID('schedule/contactinfo/message')}
      foot={
        <ContinueButton
          enabled={canContinue}
          accessibilityHint={continueHint(canContinue)}
          testID={tID('schedule/reachout/nextaction-btn')}
          onPress={form.submit}
        />
      }
    >
      <WizardHeader step="ContactInfo" testID="schedule/contactinfo/header" />
      <View style={styles.form}>
        <NameFields form={form} onSubmitEditing={() => phoneField.current?.focus()} />
        <LRVTextInput
          inputRef={phoneField}
          label={CommonTexts.PHONE_NUMBER}
          placeholder={CommonTexts.ENTER_PHONE_NUMBER}
          {...form.field('phone')}
          mask={phoneMask}
          keyboardType="number-pad"
          autoComplete="tel"
          returnKeyType="next"
          onSubmitEditing={() => emailField.current?.focus()}
          testID={tID('schedule/contactinfo/phone')}
        />
        <LRVTextInput
          inputRef={emailField}
          label={CommonTexts.EMAIL}
          placeholder={CommonTexts.EMAIL_PLACEHOLDER}
          {...form.field('email')}
          maxLength={320}
          keyboardType="email-address"
          autoComplete="email"
          returnKeyType="done"
          onSubmitEditing={form.submit}
          testID={tID('schedule/contactinfo/email')}
        />
        <MarketingChoices form={form} />
      </View>
      {sheet && (
        <CodeSheets
          name={sheet}
          onChange={openSheet}
          onDismiss={closeSheet}
          onOTPVerified={() => {
            // Closed before moving on, so a guest who comes back finds the form and not the
            // finished sheet.
            closeSheet();
            goTo('EverythingLooksOk');
          }}
        />
      )}
    </WizardPage>
  );
}

const styles = StyleSheet.create({ form: { gap: 12 } });
