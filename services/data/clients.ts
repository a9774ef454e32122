/*
 * Makes the client records, each from a few identifying values laid over shared defaults by
 * `client`. Ids, sign-in emails and the newcomer's details are taken from `./accounts`, so a
 * record and its account can't drift apart. Each call of `createClients` builds new objects, so a
 * change to one list does not reach another.
 */
import type { ContactPreferences, UserProfile } from '@/store/profile/types';
import { clientIds, newcomer, signIns } from './accounts';

/** What the hospitals know of a pet owner. */
export interface Client extends UserProfile {
  /**
   * Left out unless given, while `OwningHospitalId` starts as null. The first client sets both, to
   * 1201.
   */
  preferredHospitalId?: number;
  preferences: ContactPreferences;
}

export const createClients = (): Client[] => [
  client(clientIds.maya, 'MYA4K21', 'Maya', 'Thompson', signIns.maya.email, {
    MiddleName: 'Rose',
    HomePhoneNumber: '9165550142',
    WorkPhoneNumber: '9165550143',
    CellPhoneNumber: '9165550144',
    Address: '2408 Sycamore Lane',
    AddressLine2: 'Apt 12',
    City: 'Sacramento',
    ZipCode: '95816',
    OwningHospitalId: 1201,
    preferredHospitalId: 1201,
  }),
  client(clientIds.noah, 'NOA8B35', 'Noah', 'Kim', signIns.noah.email),
  client(clientIds.olivia, 'OLI5T48', 'Olivia', 'Grant', signIns.olivia.email),
  client(clientIds.liam, 'LIA2C90', 'Liam', 'Walsh', signIns.locked.email),
  client(clientIds.mia, 'MIA6D17', 'Mia', 'Rossi', signIns.migrated.email),
  client(clientIds.ella, newcomer.clientNumber, 'Ella', 'Ortiz', newcomer.email, {
    CellPhoneNumber: newcomer.phoneNumber,
    ZipCode: newcomer.zipCode,
  }),
];

/**
 * `more` is spread last and wins over the defaults: for `clientIds.ella` it replaces the cell
 * phone number and ZIP code, while the default street and city stay. The spread is shallow, so a
 * `preferences` passed here replaces the whole object and must be complete.
 */
function client(
  ClientID: string,
  AccountNumber: string,
  FirstName: string,
  LastName: string,
  Email: string,
  more: Partial<Client> = {},
): Client {
  return {
    ClientID,
    AccountNumber,
    FirstName,
    MiddleName: null,
    LastName,
    Email,
    HomePhoneNumber: '',
    WorkPhoneNumber: '',
    CellPhoneNumber: '9165550150',
    PreferredPhone: { PreferredPhoneCode: 3, Description: 'Cell' },
    Address: '17 Harbor Street',
    AddressLine2: '',
    City: 'Davis',
    State: 'CA',
    ZipCode: '95616',
    OwningHospitalId: null,
    preferences: {
      ConsentEmail: true,
      ConsentPhone: true,
      ConsentEmailToAutomated: true,
      ConsentSmsToAutomated: false,
      ConsentPhoneToAutomated: false,
      ConsentAutoDialToAutomated: false,
      ConsentToAutomated: false,
    },
    ...more,
  };
}
