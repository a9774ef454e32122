import { object, string } from 'yup';
import { stateList } from '@/foundation/tables/states';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import type { PersistState } from '@/store/app/persistSlice';
import type { PostalAddress } from '@/store/profile/types';

export const addressOf = ({ USER_PROFILE }: PersistState) => ({
  address: USER_PROFILE?.Address ?? '',
  address2: USER_PROFILE?.AddressLine2 ?? '',
  city: USER_PROFILE?.City ?? '',
  state: USER_PROFILE?.State ?? '',
  zipcode: USER_PROFILE?.ZipCode ?? '',
});

export type Address = ReturnType<typeof addressOf>;

export const updateShippingAddressSchema = object({
  address: string().required(SettingsTexts.FIELD_REQUIRED),
  city: string().required(SettingsTexts.FIELD_REQUIRED),
  zipcode: string().min(5, 'Please enter a valid ZIP code.').required(''),
});

/** The address as the services write it. */
export const toPostalAddress = (address: Address): PostalAddress => ({
  AddressLine1: address.address,
  AddressLine2: address.address2,
  City: address.city,
  State: address.state,
  ZipCode: address.zipcode,
});

/** "CA" becomes "California"; a code that nobody knows stays as it is. */
export function getStateFullName(code: string) {
  const state = stateList.find(({ value }) => value === code);
  return state ? state.label.split(' (')[0] : code;
}

/** The states whose name or code holds what was searched for. */
export function findStates(search: string) {
  const wanted = search.toLowerCase();
  return stateList.filter(({ value }) =>
    [value, getStateFullName(value)].some((text) => text.toLowerCase().includes(wanted)),
  );
}
