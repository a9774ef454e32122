/*
 * Lets the client edit an email address and phone numbers, and choose which phone is preferred.
 * useClientForm supplies the values, the validation and the saving, and calls saveContact with the
 * contact on submit. Each input is wired through `field`, which adds the tracking of typing that
 * hides the save bar while a field is in use. The return key leads from the email through the
 * phones in the order of `phones`.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goBack, useHeaderAction } from '@/navigation';
import { useTrace } from '@/platform/performance';
import { store } from '@/store';
import { SaveBar } from '../shared/SaveBar';
import { ClientFormPage } from './ClientFormPage';
import {
  changesOf,
  contactOf,
  phones,
  updateContactInfoSchema,
  type Contact,
  type PhoneName,
} from './contact';
import { PhoneField } from './PhoneField';
import { useClientForm } from './useClientForm';

/** Where the hospitals reach the client: an email address and up to three phones. */
export default function ContactInformation() {
  // saveContact is a hoisted function declaration, so it can be passed before its definition. It
  // uses `send` and `save` from this very result, which works because it runs only on submit.
  const client = useClientForm({
    valuesOf: contactOf,
    schema: updateContactInfoSchema,
    onSubmit: saveContact,
  });
  const { form, canSave, progress, send, save } = client;
  const { values } = form;
  // True from a field's focus until its blur or until the keyboard hides. Meanwhile the foot is
  // false and no save bar is drawn.
  const [isTyping, setIsTyping] = useState(false);
  // Holds the inputs by their index in `phones`. The email moves on to entry 0 and phone i to
  // entry i + 1; after the last phone there is no entry, and the optional call does nothing.
  const phoneFields = useRef<(TextInput | null)[]>([]);
  useTrace('ContactInformation');

  useHeaderAction({
    left: {
      icon: IconAssets.ic_left_arrow_blue,
      testId: tID('ContactInfo/header/left-btn'),
      label: 'Back',
      hint: 'Tap here to go to previous screen.',
      // Logs the exit first, then returns 'back' as the target.
      goTo() {
        fireAnalyticEvent('ContactInfo_Exit');
        return 'back';
      },
    },
  });

  useEffect(() => {
    fireAnalyticEvent('ContactInfo_ScreenView');
  }, []);

  // Also a field that still has the focus is no longer typed into once the keyboard is closed.
  useEffect(() => {
    const listener = Keyboard.addListener('keyboardDidHide', () => setIsTyping(false));
    return () => listener.remove();
  }, []);

  function saveContact(contact: Contact): void {
    // Read from the store at the moment of submitting, not taken from a render, so changesOf gets
    // the profile as it stands then.
    const onFile = store.getState().PERSIST_REDUCER.USER_PROFILE;
    fireAnalyticEvent('ContactInfo_SaveChangesClick');
    send((end) =>
      save(end, changesOf(contact, onFile), {
        onSaved: () => fireAnalyticEvent('ContactInfo_SaveChangesSuccess'),
        onFailed: () => fireAnalyticEvent('ContactInfo_SaveChangesFailure'),
      }),
    );
  }

  const setPreferedSelection = (phone: PhoneName) => {
    fireAnalyticEvent('ContactInfo_SetPreferredPhone');
    // A phone without a number can't become the preferred one: the tap is logged, but the earlier
    // preference stays.
    if (values[phone]) form.setValue('preferred', phone);
  };

  const field = (name: PhoneName | 'emailaddress') => {
    // The form's own onBlur is taken out of the spread because the wrapper below replaces it. The
    // wrapper has to call it, or the form would not learn that the field was left.
    const { onBlur, ...wired } = form.field(name);
    return {
      ...wired,
      // The preferred phone moves from one field to another, and its message with it.
      errorMessage: form.isTouched || form.isChanged ? form.errors[name] : undefined,
      onFocus: () => setIsTyping(true),
      onBlur() {
        setIsTyping(false);
        onBlur();
      },
    };
  };
  // Kept in a variable because the email input overrides onFocus to log an event. It must still
  // call this one, or the save bar would stay visible while the email is typed.
  const email = field('emailaddress');

  return (
    <ClientFormPage
      {...client}
      isFootFixed
      foot={
        !isTyping && (
          <SaveBar
            progress={progress}
            cancel={{ testID: 'Profile/ContactInfo/cancel-btn', onPress: goBack }}
            save={{
              title: SettingsTexts.SAVE_CONTACT_INFO,
              enabled: canSave,
              testID: 'Profile/ContactInfo/save-btn',
              onPress: form.submit,
            }}
            saved={{ testID: 'Profile/ContactInfo/saved-btn' }}
          />
        )
      }
    >
      <LRVTextInput
        {...email}
        label={SettingsTexts.CONTACTEMAIL}
        placeholder={SettingsTexts.CONTACT_EMAIL}
        autoCapitalize="none"
        autoComplete="email"
        returnKeyType="next"
        onFocus={() => {
          fireAnalyticEvent('ContactInfo_EditClick');
          email.onFocus();
        }}
        onSubmitEditing={() => phoneFields.current[0]?.focus()}
        testID={tID('contactInfo/email')}
      />
      <TextView
        size={13}
        color={Theme.colors.text.secondary}
        testID={tID('schedule/NotesForTheVet/text1')}
      >
        {SettingsTexts.RECEIVE_APPOINTMENT_AND_COMMTEXT}
      </TextView>
      {phones.map(({ name, label, placeholder }, index) => {
        const phone = field(name);
        return (
          <PhoneField
            key={name}
            {...phone}
            inputRef={(input) => void (phoneFields.current[index] = input)}
            label={label}
            placeholder={placeholder}
            onChangetext={(number) => {
              // This handler replaces the one spread from `phone`, so it has to pass the number
              // on; otherwise the typing would not reach the form.
              fireAnalyticEvent('ContactInfo_EditClick');
              phone.onChangetext(number);
            }}
            returnKeyType={index < phones.length - 1 ? 'next' : 'done'}
            onSubmitEditing={() => phoneFields.current[index + 1]?.focus()}
            isPreferred={values.preferred === name}
            onPrefer={() => setPreferedSelection(name)}
            testID={`contactInfo/${name}`}
          />
        );
      })}
    </ClientFormPage>
  );
}
