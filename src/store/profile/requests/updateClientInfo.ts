import { put, select } from 'typed-redux-saga';
import { updatePreferredPhoneInClientInfo } from '@/foundation/rules/phone';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi, change } from '../../api';
import { setProfile } from '../../app/persistSlice';
import { request } from '../../request';
import type { RootState } from '../../slices';
import type { UserProfile } from '../types';

type Contact = Pick<
  UserProfile,
  'HomePhoneNumber' | 'WorkPhoneNumber' | 'CellPhoneNumber' | 'PreferredPhone'
>;
type Address = Pick<UserProfile, 'Address' | 'AddressLine2' | 'City' | 'State' | 'ZipCode'>;

interface UpdateClientInfo extends Contact, Address {
  ClientID: string | undefined;
  /** The worker takes the name from the sign-in. */
  UserName?: string;
  /** Empty for the one on file. */
  Email?: string;
  /** The address is new; otherwise the phone numbers are. The others go out as they are on file. */
  isAddressUpdate?: boolean;
  onAPISuccess: (reply: unknown) => void;
  onAPIFail: () => void;
}

/** Changes how the client is reached. */
export const updateClientInfo = request(
  'PERSIST_REDUCER/UPDATE_CONTACT_INFO',
  function* initUpdateProfileWorker(payload: UpdateClientInfo) {
    const { USER_PROFILE, USER_INFO } = yield* select((state: RootState) => state.PERSIST_REDUCER);
    const contact: Contact = (payload.isAddressUpdate ? USER_PROFILE : payload) ?? {};
    const address: Address = (payload.isAddressUpdate ? payload : USER_PROFILE) ?? {};
    const record = {
      Email: payload.Email || USER_PROFILE?.Email,
      AccountNumber: USER_PROFILE?.AccountNumber,
      FirstName: USER_PROFILE?.FirstName,
      LastName: USER_PROFILE?.LastName,
      HomePhoneNumber: contact.HomePhoneNumber,
      WorkPhoneNumber: contact.WorkPhoneNumber,
      CellPhoneNumber: contact.CellPhoneNumber,
      PreferredPhone: contact.PreferredPhone,
      Address: address.Address,
      AddressLine2: address.AddressLine2,
      City: address.City,
      State: address.State,
      ZipCode: address.ZipCode,
    };
    const { data, failure } = yield* change<unknown>(
      {
        url: API_URLS.UPDATE_CLIENT_INFO,
        headers: payload.ClientID ? { ClientID: payload.ClientID } : undefined,
        data: { ClientId: USER_PROFILE?.ClientID, UserName: USER_INFO?.UserName, ...record },
      },
      { find: () => findOnFile(USER_PROFILE?.ClientID, record) },
    );
    if (failure) return payload.onAPIFail();
    // The next change sends all of the record again, also when it can't be loaded in between.
    if (USER_PROFILE) {
      yield* put(setProfile(updatePreferredPhoneInClientInfo({ ...USER_PROFILE, ...record })));
    }
    payload.onAPISuccess(data);
  },
);

/** The services may write a number or an address a little differently. */
const plain = (value: unknown) =>
  JSON.stringify(value ?? '')
    .replace(/[^\da-z]/gi, '')
    .toLowerCase();

function* findOnFile(clientId: string | undefined, record: Partial<UserProfile>) {
  const { data: client } = yield* callApi<UserProfile>({
    url: API_URLS.GET_CLIENT,
    params: { clientId },
  });
  if (!client) return 'unknown';
  // What is missing isn't sent, and stays on file.
  const sent = Object.entries(record).filter(([, value]) => value !== undefined);
  const isSaved = sent.every(
    ([name, value]) => plain(client[name as keyof UserProfile]) === plain(value),
  );
  return isSaved ? { data: true } : 'not done';
}
