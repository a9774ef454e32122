import { trimPhoneNumber } from '@/foundation/rules/phone';
import type { PickUpContact, PickUpContacts } from '@/store/appointments/checkinTypes';

export interface PickUpOption {
  answer: string;
  /** Absent for "Other": the client types that contact. */
  contactInfo?: PickUpContact;
}

/** Whom the hospital may call: the client's own numbers, the authorized contacts, or anybody else. */
export function pickUpOptions(contacts: PickUpContacts | undefined): PickUpOption[] {
  const own = (phoneNumberType: string, phoneNumber: string | null | undefined) =>
    phoneNumber
      ? {
          answer: phoneNumberType,
          contactInfo: { phoneNumberType, category: 'ClientContact', name: '', phoneNumber },
        }
      : [];
  const authorized = (contacts?.authorized ?? [])
    // Each entry has a single property, whose name may end in a number.
    .flatMap((entry) => Object.values(entry)[0] ?? [])
    .sort((one, other) => one.sortOrder - other.sortOrder)
    .map(({ name, phoneNumber, sortOrder }) => ({
      answer: `Authorized Contact ${sortOrder}`,
      contactInfo: {
        phoneNumberType: '',
        category: `authorizedcontact ${sortOrder}`,
        name,
        phoneNumber,
      },
    }));

  return [
    own('Work', contacts?.clientWorkPhoneNumber),
    own('Cell', contacts?.clientCellPhoneNumber),
    own('Home', contacts?.clientHomePhoneNumber),
    authorized,
    { answer: 'Other' },
  ].flat();
}

/** A contact that the client types in. */
export interface TypedContact {
  name: string;
  /** 555-555-0123. Absent until something is typed. */
  phone?: string;
  /** The client has typed something or left a field: from then on mistakes show. */
  isChecked?: boolean;
}

export const isWholeNumber = (phone = '') => phone.length === '555-555-0123'.length;

/** The typed contact, once both name and number are complete. */
export const otherContact = ({ name, phone }: TypedContact): PickUpContact | undefined =>
  name && phone && isWholeNumber(phone)
    ? { phoneNumberType: '', category: 'OtherContact', name, phoneNumber: trimPhoneNumber(phone) }
    : undefined;
