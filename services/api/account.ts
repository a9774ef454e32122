/*
 * Answers the account requests of the app from the state in memory. The handlers wrapped in
 * signedIn get the caller's client or account and change it in place, so later requests see the
 * change; the address check needs no session and stores nothing. A refused password or address is
 * told in the reply, not by an error.
 */
import type { ContactPreferences, PostalAddress } from '@/store/profile/types';
import { type Endpoints, plainName, same, signedIn } from '../endpoint';
import type { State } from '../state';

interface PasswordChange {
  OldPassword: string;
  NewPassword: string;
  ConfirmPassword: string;
  UserName: string;
}

/** Address check, consents, password, end of the account. */
export function accountApi(state: State): Endpoints {
  return {
    'POST MyAccountApi/GetSuggestedAddressDetails': async (c) => {
      const EnteredAddress = await c.req.json<PostalAddress>();
      const CorrectedAddress = correct(EnteredAddress);
      // Valid means that nothing had to be corrected in the first line: '12 Oak St' comes back as
      // '12 Oak Street' and counts as not valid, but with a suggestion. A null correction is not
      // valid either.
      const IsValidAddress = CorrectedAddress?.AddressLine1 === EnteredAddress.AddressLine1.trim();
      return { IsValidAddress, EnteredAddress, CorrectedAddress };
    },

    'GET MyAccountApi/GetContactPreferences': signedIn(
      state,
      (_, { client }) => client.preferences,
    ),

    'POST MyAccountApi/UpdateContactPreferences': signedIn(state, async (c, { client }) => {
      const wishes = await c.req.json<ContactPreferences>();
      for (const consent of Object.keys(client.preferences) as (keyof ContactPreferences)[]) {
        // A consent missing from the request keeps its value, while false is taken over, as ??
        // skips only null and undefined. Keys that the client doesn't have yet are ignored.
        client.preferences[consent] = wishes[consent] ?? client.preferences[consent];
      }
      return true;
    }),

    'POST MyAccountApi/ChangePassword': signedIn(state, async (c, { account }) => {
      const wish = await c.req.json<PasswordChange>();
      const isAllowed =
        same(plainName(wish.UserName), account.userName) &&
        wish.OldPassword === account.password &&
        wish.NewPassword === wish.ConfirmPassword;
      if (isAllowed) account.password = wish.NewPassword;
      return isAllowed;
    }),

    'POST MyAccountApi/DeleteUserLoginAccount': signedIn(state, (_, { account }) => {
      state.accounts = state.accounts.filter((each) => each !== account);
      return true;
    }),
  };
}

const abbreviations: Record<string, string> = {
  Ave: 'Avenue',
  Blvd: 'Boulevard',
  Ln: 'Lane',
  Rd: 'Road',
  St: 'Street',
};

/** The address as the post office writes it, or null when there is no such place. */
function correct({
  AddressLine1,
  AddressLine2,
  City,
  State,
  ZipCode,
}: PostalAddress): PostalAddress | null {
  // A place needs a house number, a space and more text, and a ZIP code of exactly five digits.
  if (!/^\d+ \S/.test(AddressLine1.trim()) || !/^\d{5}$/.test(ZipCode)) return null;
  // Reversing puts the last word first: '5 Oak St.' gives last 'St.' and rest 'Oak', '5'. Without
  // its dot 'St' becomes 'Street', and rest is turned round again for '5 Oak Street'. Unknown
  // endings stay as typed.
  const [last = '', ...rest] = AddressLine1.trim().split(/\s+/).reverse();
  const ending = abbreviations[last.replace('.', '')] ?? last;
  return {
    AddressLine1: [...rest.reverse(), ending].join(' '),
    AddressLine2,
    City: City.trim(),
    State,
    ZipCode,
  };
}
