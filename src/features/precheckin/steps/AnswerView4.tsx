/*
 * Shows one contact of the summary: a label above a box with the phone number and, for some
 * categories, a name. The category decides the label and whether the name appears.
 */
import { StyleSheet, View } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { formatPhoneNumber } from '@/foundation/rules/phone';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { SummaryAnswer } from '@/store/appointments/checkinTypes';

/** Whom the hospital may call when the pet can go home. */
export function AnswerView4({ phoneNumberType, name, phoneNumber, ...answer }: SummaryAnswer) {
  // A missing category becomes an empty text, so the tests below are false and the contact is
  // labelled by `phoneNumberType`, without a name.
  const category = answer.category ?? '';
  const isOther = category === 'OtherContact';
  const isAuthorized = category.includes('authorizedcontact');
  // The last character is the contact's number: 'authorizedcontact2' gives "Authorized Contact 2".
  const label = isAuthorized ? `Authorized Contact ${category.at(-1)}` : phoneNumberType;
  // Without the country's code.
  const number = formatPhoneNumber(phoneNumber)?.replace(/^1(?=\d{3}-\d{3}-\d{4}$)/, '');

  // A leading 1 is gone by now only if a full number followed it: "1916-555-0100" shows as
  // "916-555-0100".
  return (
    <View style={styles.contact}>
      <TextView size={15} color={text.newBlue} testID={tID('summary_answer4')}>
        {isOther ? 'Other' : label}
      </TextView>
      <View style={styles.box}>
        {(isOther || isAuthorized) && (
          <TextView size={14} color={text.secondary} testID={tID('summary_name_textview')}>
            {isOther ? `Name: ${name}` : name}
          </TextView>
        )}
        <TextView size={14} color={text.secondary} testID={tID('summary_Phone_textview')}>
          {isOther ? `Number: ${number}` : number}
        </TextView>
      </View>
    </View>
  );
}

const { background, text } = Theme.colors;

const styles = StyleSheet.create({
  contact: { gap: 6 },
  box: { gap: 4, padding: 12, borderRadius: 10, backgroundColor: background.primary },
});
