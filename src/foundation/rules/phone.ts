import type { UserProfile } from '@/store/profile/types';

const tenDigits = /(\d{3})(\d{3})(\d{4})/;

/** The digits of a number. */
export function trimPhoneNumber<Text extends string | null | undefined>(phone: Text) {
  return phone?.replace(/\D/g, '') as Text;
}

/** "(555) 555-0123" becomes "555-555-0123"; what is no American number stays as it is. */
export function formatPhoneNumber<Value extends string | number | null | undefined>(phone: Value) {
  const match = /^(1?)(\d{3})(\d{3})(\d{4})$/.exec(trimPhoneNumber(String(phone ?? '')));
  return match ? `${match[1]}${match[2]}-${match[3]}-${match[4]}` : phone;
}

/** "5555550123" becomes "555-555-0123"; anything around the ten digits stays. */
export function getFormattedPhoneNumber(phone: string | null | undefined) {
  return phone ? phone.replaceAll('-', '').replace(tenDigits, '$1-$2-$3') : undefined;
}

/** "5555550123" becomes "(555) 555 0123". */
export function getDisplayPhoneNumber(phone: string | null | undefined) {
  return phone ? phone.replaceAll('-', '').replace(tenDigits, '($1) $2 $3') : undefined;
}

/** The profile with the number that the client prefers: home 1, work 2, otherwise cell. */
export function updatePreferredPhoneInClientInfo(profile: UserProfile): UserProfile {
  const numbers: Record<number, string | null | undefined> = {
    1: profile.HomePhoneNumber,
    2: profile.WorkPhoneNumber,
  };
  const code = profile.PreferredPhone?.PreferredPhoneCode ?? 0;
  const number = code in numbers ? numbers[code] : profile.CellPhoneNumber;
  return { ...profile, PreferredPhoneNumber: number ?? '' };
}
