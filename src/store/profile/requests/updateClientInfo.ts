import { put, select } from 'typed-redux-saga';
import { updatePreferredPhoneInClientInfo } from '@/foundation/rules/phone';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi, change, type Answer, type Failure } from '../../api';
import { askFirst } from '../../api/askFirst';
import { inTurn } from '../../api/inTurn';
import { setProfile } from '../../app/persistSlice';
import { request } from '../../request';
import type { RootState } from '../../slices';
import type { UserProfile } from '../types';

/** What the client changes at once: how to call him, or where the shop delivers to. */
const CONTACT = [
  'Email',
  'HomePhoneNumber',
  'WorkPhoneNumber',
  'CellPhoneNumber',
  'PreferredPhone',
] as const;
const ADDRESS = ['Address', 'AddressLine2', 'City', 'State', 'ZipCode'] as const;

export type ClientChanges = Pick<UserProfile, (typeof CONTACT)[number] | (typeof ADDRESS)[number]>;

/** An empty email address stands for the one on file. */
interface UpdateClientInfo extends ClientChanges {
  ClientID: string | undefined;
  /** Changes the address, otherwise the contact data. All other fields go out as they are on file. */
  isAddressUpdate?: boolean;
  onAPISuccess: (reply: unknown) => void;
  onAPIFail: (failure: Failure) => void;
}

/** Changes how the client is reached. */
export const updateClientInfo = request(
  'PERSIST_REDUCER/UPDATE_CONTACT_INFO',
  function* initUpdateProfileWorker(payload: UpdateClientInfo) {
    const { USER_PROFILE: seen } = yield* select(persisted);
    // The whole record goes out each time, and has to hold what the change before has saved.
    const { data, failure } = yield* inTurn<Answer<unknown>>('client record', () =>
      update(payload, seen),
    );
    if (failure) return payload.onAPIFail(failure);
    payload.onAPISuccess(data);
  },
);

/**
 * The services store all that they are sent, also old values: so their present record goes out, with nothing
 * but the client's changes put in. `seen` is the record as the form showed it.
 */
function* update(payload: UpdateClientInfo, seen: UserProfile | null) {
  const { USER_INFO } = yield* select(persisted);
  const client = yield* askFirst(() => askForRecord(USER_INFO?.ClientGuid));
  // The user has been told, and nothing was sent.
  if (!client) return { failure: {} };
  const isWished = (name: keyof ClientChanges) =>
    payload[name] !== undefined && !isSame(payload[name], seen?.[name]);
  const record = {
    ...only(['AccountNumber', 'FirstName', 'LastName', ...CONTACT, ...ADDRESS], client),
    ...only(payload.isAddressUpdate ? ADDRESS : CONTACT.filter(isWished), payload),
  };
  record.Email ||= client.Email || USER_INFO?.UserEmail;
  const answer = yield* change<unknown>(
    {
      url: API_URLS.UPDATE_CLIENT_INFO,
      headers: payload.ClientID ? { ClientID: payload.ClientID } : undefined,
      data: { ClientId: client.ClientID, UserName: USER_INFO?.UserName, ...record },
    },
    { find: () => findOnFile(client.ClientID, record) },
  );
  // The page shows the change, also when the record can't be loaded anew.
  if (!answer.failure) {
    yield* put(setProfile(updatePreferredPhoneInClientInfo({ ...client, ...record })));
  }
  return answer;
}

const only = (
  names: readonly (keyof UserProfile)[],
  record: Partial<UserProfile> | null,
): Partial<UserProfile> => Object.fromEntries(names.map((name) => [name, record?.[name]]));

const persisted = (state: RootState) => state.PERSIST_REDUCER;

/** The services may write a number or an address a little differently. In an e-mail address each dot counts. */
const isSame = (value: unknown, other: unknown) => plain(value) === plain(other);
function plain(value: unknown) {
  const text = JSON.stringify(value ?? '').toLowerCase();
  return text.includes('@') ? text : text.replace(/[^\da-z]/g, '');
}

function* askForRecord(clientId: string | undefined) {
  const { data } = yield* callApi<UserProfile>({
    url: API_URLS.GET_CLIENT,
    params: { clientId },
  });
  return data;
}

function* findOnFile(clientId: string | undefined, record: Partial<UserProfile>) {
  const client = yield* askForRecord(clientId);
  if (!client) return 'unknown';
  // Fields without a value aren't sent, and stay on file.
  const sent = Object.entries(record).filter(([, value]) => value !== undefined);
  const isSaved = sent.every(([name, value]) => isSame(client[name as keyof UserProfile], value));
  return isSaved ? { data: true } : 'not done';
}
