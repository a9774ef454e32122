import { put, select } from 'typed-redux-saga';
import { updatePreferredPhoneInClientInfo } from '@/foundation/rules/phone';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi, change, type Failure } from '../../api';
import { inTurn } from '../../api/inTurn';
import { kindOf, triesOf } from '../../api/openChanges';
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
  /** The worker takes the name from the sign-in. */
  UserName?: string;
  /** The address is new; otherwise the phone numbers are. The others go out as they are on file. */
  isAddressUpdate?: boolean;
  onAPISuccess: (reply: unknown) => void;
  onAPIFail: (failure: Failure) => void;
}

/** Changes how the client is reached. */
export const updateClientInfo = request(
  'PERSIST_REDUCER/UPDATE_CONTACT_INFO',
  function* initUpdateProfileWorker(payload: UpdateClientInfo) {
    const { USER_PROFILE: seen } = yield* select(persisted);
    // All of the record goes out each time, with what the change before has made of it.
    const { data, failure } = yield* inTurn('client record', () => update(payload, seen));
    if (failure) return payload.onAPIFail(failure);
    payload.onAPISuccess(data);
  },
);

/** `seen` is the record as the client saw it when he changed it. */
function* update(payload: UpdateClientInfo, seen: UserProfile | null) {
  const { USER_PROFILE, USER_INFO } = yield* select(persisted);
  const clientId = USER_PROFILE?.ClientID;
  const tries = yield* select(triesOf, kindOf(API_URLS.UPDATE_CLIENT_INFO));
  // What became of a lost change only the services know, and this one would undo it.
  const client = (tries.length > 0 && (yield* askForRecord(clientId))) || USER_PROFILE;
  // What he left alone may be new by now: his change before this one has only just been answered.
  const isWished = (name: keyof ClientChanges) =>
    !isSame(payload[name], seen?.[name]) || isSame(USER_PROFILE?.[name], seen?.[name]);
  const record = {
    ...only(['AccountNumber', 'FirstName', 'LastName', ...CONTACT, ...ADDRESS], client),
    ...only(payload.isAddressUpdate ? ADDRESS : CONTACT.filter(isWished), payload),
  };
  record.Email ||= client?.Email || USER_INFO?.UserEmail;
  const answer = yield* change<unknown>(
    {
      url: API_URLS.UPDATE_CLIENT_INFO,
      headers: payload.ClientID ? { ClientID: payload.ClientID } : undefined,
      data: { ClientId: clientId, UserName: USER_INFO?.UserName, ...record },
    },
    { find: () => findOnFile(clientId, record) },
  );
  // The next change sends it again, also when it can't be loaded in between.
  if (!answer.failure && client) {
    yield* put(setProfile(updatePreferredPhoneInClientInfo({ ...client, ...record })));
  }
  return answer;
}

const only = (
  names: readonly (keyof UserProfile)[],
  record: Partial<UserProfile> | null,
): Partial<UserProfile> => Object.fromEntries(names.map((name) => [name, record?.[name]]));

const persisted = (state: RootState) => state.PERSIST_REDUCER;

/** The services may write a number or an address a little differently. */
const isSame = (value: unknown, other: unknown) => plain(value) === plain(other);
const plain = (value: unknown) =>
  JSON.stringify(value ?? '')
    .replace(/[^\da-z]/gi, '')
    .toLowerCase();

function* askForRecord(clientId: string | undefined) {
  const { data } = yield* callApi<UserProfile>({
    url: API_URLS.GET_CLIENT,
    params: { clientId },
    isQuiet: true,
  });
  return data;
}

function* findOnFile(clientId: string | undefined, record: Partial<UserProfile>) {
  const client = yield* askForRecord(clientId);
  if (!client) return 'unknown';
  // What is missing isn't sent, and stays on file.
  const sent = Object.entries(record).filter(([, value]) => value !== undefined);
  const isSaved = sent.every(([name, value]) => isSame(client[name as keyof UserProfile], value));
  return isSaved ? { data: true } : 'not done';
}
