/*
 * Draws the inputs for a contact that the client types in. It holds no state: the values arrive in
 * `contact`, and every edit or blur goes out through `onChange` as a whole new contact for the
 * parent to keep. `isWholeNumber` decides both the valid mark of the phone and its error message.
 */
import { phoneMask } from '@/components/inputs/field/mask';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { getKeyBoardType } from '@/foundation/theme/platformLayout';
import { tID } from '@/foundation/theme/scaling';
import type { PickUpContacts } from '@/store/appointments/checkinTypes';
import { isWholeNumber, type TypedContact } from './pickUpOptions';

interface OtherContactProps {
  contact: TypedContact;
  placeholders?: PickUpContacts['others'];
  /** The place of the row that the fields belong to. */
  index: number;
  onChange: (contact: TypedContact) => void;
}

/** The name and the number of someone who is not on file. */
export function OtherContact({ contact, placeholders, index, onChange }: OtherContactProps) {
  const { name, phone, isChecked } = contact;
  // Spreads the current contact first, so that an edit to one field keeps the other. An edit or a
  // blur in either field sets `isChecked`; until then an unfinished phone number brings up no
  // error.
  const change = (changes?: Partial<TypedContact>) =>
    onChange({ ...contact, ...changes, isChecked: true });

  // The name keeps only the letters a to z and white space: "Ann-Marie 2" becomes "AnnMarie ".
  return (
    <>
      <LRVTextInput
        value={name}
        onChangetext={(typed) => change({ name: typed.replace(/[^a-z\s]/gi, '') })}
        onBlur={() => change()}
        placeholder={placeholders?.namePlaceHolder}
        applyInputBorder
        isValid={!!name}
        maxLength={255}
        keyboardType={getKeyBoardType()}
        returnKeyType="done"
        testID={tID(`questionnaire${index}/addName`)}
      />
      <LRVTextInput
        value={phone}
        onChangetext={(typed) => change({ phone: typed })}
        onBlur={() => change()}
        placeholder={phone === undefined ? placeholders?.phonePlaceHolder : '___-___-____'}
        accessibilityLbl={placeholders?.phonePlaceHolder}
        mask={phoneMask}
        applyInputBorder
        isValid={isWholeNumber(phone)}
        errorMessage={isChecked && !isWholeNumber(phone) ? CommonTexts.INVALID_PHONE : undefined}
        keyboardType="number-pad"
        returnKeyType="done"
        testID={tID(`questionnaire${index}/addPhone`)}
      />
    </>
  );
}
