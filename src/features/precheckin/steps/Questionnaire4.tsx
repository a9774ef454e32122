/*
 * Lets the client pick one contact from a list or type in another, and hands the result on as
 * `contactInfo`. The chosen row and the typed contact are separate states, so changing rows loses
 * no typing. The contact is worked out from both on each render, and the same value decides
 * whether the step is ready and becomes the answer.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { applyMask, phoneMask } from '@/components/inputs/field/mask';
import { OptionBox } from '@/components/inputs/OptionBox';
import { TextView } from '@/foundation/primitives';
import { formatPhoneNumber } from '@/foundation/rules/phone';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';
import { CheckInStep } from '../shared/CheckInStep';
import { useCheckInStep } from '../shared/useCheckInStep';
import { OtherContact } from './OtherContact';
import { otherContact, pickUpOptions, type PickUpOption, type TypedContact } from './pickUpOptions';

/** Asks whom the hospital may call when the pet can go home. */
export default function Questionnaire4() {
  const { question, goOn } = useCheckInStep(4);
  // True only for a list that is there and empty. If the question or its answers are missing, the
  // length is undefined, and the fifth step is not skipped.
  const isNothingDue = useAppSelector(
    ({ SCHEDULE_REDUCER }) =>
      SCHEDULE_REDUCER.PrecheckinQuestion[5]?.data?.datatype?.answers?.length === 0,
  );
  const contacts = question?.data?.datatype?.answers?.[0];
  // Built on the first render only. `option === chosen` compares objects by identity, so a list of
  // fresh objects would no longer match the choice.
  const [options] = useState(() => pickUpOptions(contacts));
  const [chosen, setChosen] = useState<PickUpOption>();
  // The stored number gets the same mask as a typed one. An empty result becomes undefined,
  // because `OtherContact` shows the question's own placeholder only for undefined and
  // "___-___-____" for any other value.
  const [typed, setTyped] = useState<TypedContact>(() => ({
    name: contacts?.others?.name ?? '',
    phone: applyMask(contacts?.others?.phoneNumber ?? '', phoneMask) || undefined,
  }));

  // A row on file brings its own contact; the row without one takes it from the typed fields. With
  // nine digits typed there is no contact yet and the step isn't ready, with ten and a name it is.
  const contactInfo = chosen && (chosen.contactInfo ?? otherContact(typed));

  // The typed fields take the index of the last row: with four rows that is 3, as in
  // "questionnaire3/addName".
  return (
    <CheckInStep
      step={4}
      question={question?.question}
      isReady={!!contactInfo}
      onNext={() =>
        goOn(isNothingDue ? 'Questionnaire6' : 'Questionnaire5', contactInfo && { contactInfo })
      }
    >
      {options.map((option, index) => (
        <OptionBox
          key={index}
          isSingle
          isSelected={option === chosen}
          accessibilityHint={option === chosen ? 'Tap to take it back' : 'Tap to choose'}
          testID={tID(`questionnaire${index}/checkOptionStatus`)}
          iconTestID={tID(`questionnaire${index}/radiobutton_img`)}
          onPress={() => setChosen(option === chosen ? undefined : option)}
        >
          <Contact {...option} index={index} />
        </OptionBox>
      ))}
      {chosen && !chosen.contactInfo && (
        <OtherContact
          contact={typed}
          placeholders={contacts?.others}
          index={options.length - 1}
          onChange={setTyped}
        />
      )}
    </CheckInStep>
  );
}

/**
 * A row without `contactInfo` shows just its label, in the default font.
 */
const Contact = ({ answer, contactInfo, index }: PickUpOption & { index: number }) => (
  <View style={styles.contact}>
    <TextView
      size={15}
      font={contactInfo && Theme.fonts.PoppinsSemiBold}
      color={Theme.colors.text.secondary}
      testID={tID(`questionnaire${index}/answer_view_answer`)}
    >
      {answer}
    </TextView>
    {!!contactInfo?.name && (
      <TextView
        size={14}
        color={Theme.colors.text.secondary}
        testID={tID(`questionnaire${index}/answer_view_name`)}
      >
        {contactInfo.name}
      </TextView>
    )}
    {contactInfo && (
      <TextView
        size={14}
        color={Theme.colors.text.secondary}
        testID={tID(`questionnaire${index}/answer_view4_contact`)}
      >
        {formatPhoneNumber(contactInfo.phoneNumber)}
      </TextView>
    )}
  </View>
);

const styles = StyleSheet.create({
  contact: { flex: 1, paddingVertical: 6, paddingLeft: 4 },
});
