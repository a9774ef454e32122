/*
 * Answers three requests about a client's own record: a lookup by mail address, a read and an
 * update. The lookup needs no sign-in and, when a client matches, also queues a message with the
 * account number in the outbox. The other two run under signedIn, which hands them the client, and
 * the update writes into that same object.
 */
import type { UserProfile } from '@/store/profile/types';
import { type Endpoints, same, signedIn } from '../endpoint';
import type { State } from '../state';

/** The client's own record. */
export function clientApi(state: State): Endpoints {
  return {
    'GET ClientApi/ValidateClientByMail': (c) => {
      const mail = c.req.query('mailId');
      const client = state.clients.find(({ Email }) => same(Email, mail));
      const text = `Your client number is ${client?.AccountNumber}.`;
      if (client?.Email) state.outbox.push({ to: client.Email, text });
      return {
        UserExists: state.accounts.some(({ email }) => same(email, mail)),
        ClientExists: Boolean(client),
        MailSent: Boolean(client),
      };
    },

    'GET ClientApi/GetClient': signedIn(state, (_, { client }) => {
      const { preferences, preferredHospitalId, ...profile } = client;
      return profile;
    }),

    'POST ClientApi/UpdateClient': signedIn(state, async (c, { client }) => {
      const changes = await c.req.json<Partial<UserProfile>>();
      // Fields outside the list are ignored, so the body cannot change an id or the preferred
      // hospital. A listed field that is absent keeps its value, while one sent as null overwrites
      // it.
      for (const field of changeable) {
        if (field in changes) Object.assign(client, { [field]: changes[field] });
      }
      return true;
    }),
  };
}

const changeable = [
  'Email',
  'FirstName',
  'LastName',
  'HomePhoneNumber',
  'WorkPhoneNumber',
  'CellPhoneNumber',
  'PreferredPhone',
  'Address',
  'AddressLine2',
  'City',
  'State',
  'ZipCode',
] as const satisfies (keyof UserProfile)[];
