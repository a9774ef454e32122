import { object, string } from 'yup';
import { applyMask, phoneMask } from '@/components/inputs/field/mask';
import { trimPhoneNumber } from '@/foundation/rules/phone';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import type { PersistState } from '@/store/app/persistSlice';
import type { ClientChanges } from '@/store/profile/requests';
import type { UserProfile } from '@/store/profile/types';

/** How the client's three numbers are called: in the form, on the page and by the services. */
export const phones = [
  {
    name: 'phoneMobileNumber',
    label: `Phone (${SettingsTexts.MOBILE})`,
    placeholder: SettingsTexts.ENTER_MOBILE,
    record: { PreferredPhoneCode: 3, Description: 'Cell' },
  },
  {
    name: 'phoneHomeNumber',
    label: `Phone (${SettingsTexts.HOME})`,
    placeholder: SettingsTexts.ENTER_HOME,
    record: { PreferredPhoneCode: 1, Description: 'Home' },
  },
  {
    name: 'phoneWorkNumber',
    label: `Phone (${SettingsTexts.WORK})`,
    placeholder: SettingsTexts.ENTER_WORK,
    record: { PreferredPhoneCode: 2, Description: 'Work' },
  },
] as const;

export type PhoneName = (typeof phones)[number]['name'];

const masked = (phone: string | null | undefined) => applyMask(phone ?? '', phoneMask);

export function contactOf({ USER_PROFILE, USER_INFO }: PersistState) {
  const kind = USER_PROFILE?.PreferredPhone?.Description?.toLowerCase();
  return {
    emailaddress: USER_PROFILE?.Email || USER_INFO?.UserEmail || '',
    phoneMobileNumber: masked(USER_PROFILE?.CellPhoneNumber),
    phoneHomeNumber: masked(USER_PROFILE?.HomePhoneNumber),
    phoneWorkNumber: masked(USER_PROFILE?.WorkPhoneNumber),
    preferred: phones.find(({ record }) => record.Description.toLowerCase() === kind)?.name,
  };
}

export type Contact = ReturnType<typeof contactOf>;

/** What the form changes in the client's record. Each field has its say: none is "Saved" without being sent. */
export function changesOf(contact: Contact, onFile: UserProfile | null) {
  const changes: { [field in keyof Contact]: ClientChanges } = {
    emailaddress: { Email: contact.emailaddress },
    phoneMobileNumber: {
      CellPhoneNumber: withExtension(contact.phoneMobileNumber, onFile?.CellPhoneNumber),
    },
    phoneHomeNumber: {
      HomePhoneNumber: withExtension(contact.phoneHomeNumber, onFile?.HomePhoneNumber),
    },
    phoneWorkNumber: {
      WorkPhoneNumber: withExtension(contact.phoneWorkNumber, onFile?.WorkPhoneNumber),
    },
    preferred: { PreferredPhone: phones.find(({ name }) => name === contact.preferred)?.record },
  };
  return Object.values(changes).reduce((all, each) => ({ ...all, ...each }));
}

/** An extension has no room in the field: it stays on file until the number before it changes. */
function withExtension(typed: string, onFile: string | null | undefined) {
  const shown = masked(onFile);
  const isCut = trimPhoneNumber(onFile ?? '').length > trimPhoneNumber(shown).length;
  return isCut && typed === shown ? onFile : typed;
}

const EMAIL_REQUIRED = 'A valid email is required.';

const phone = (name: PhoneName) =>
  string()
    .min('555-555-0123'.length, SettingsTexts.VALID_PHONE_NUMBER)
    .when('preferred', {
      is: name,
      then: (number) => number.required(SettingsTexts.PREFFERD_REQUIRE_MESSAGE),
    });

export const updateContactInfoSchema = object({
  emailaddress: string()
    .matches(/^[^\s@]+@[^\s@]+\.[^\s@]+$/, EMAIL_REQUIRED)
    .required(EMAIL_REQUIRED),
  phoneMobileNumber: phone('phoneMobileNumber'),
  phoneHomeNumber: phone('phoneHomeNumber'),
  phoneWorkNumber: phone('phoneWorkNumber'),
});
