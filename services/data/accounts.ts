/** Who can sign in. */
export interface Account {
  userName: string;
  email: string;
  password: string;
  clientId: string;
  /** Locked after too many attempts, or taken over from the earlier portal: both need a new password. */
  status?: 'locked' | 'migrated';
}

const password = 'Happy!Paws1';

export const signIns = {
  /** Five pets, a year of records. */
  maya: { userName: 'maya', email: 'maya@example.com', password },
  /** No pets yet. */
  noah: { userName: 'noah', email: 'noah@example.com', password },
  /** One dog, with an exam that can be moved. */
  olivia: { userName: 'olivia', email: 'olivia@example.com', password },
  locked: { userName: 'liam', email: 'locked@example.com', password },
  migrated: { userName: 'mia', email: 'migrated@example.com', password },
};

/** A client without an online account: what creating one asks for. */
export const newcomer = {
  clientNumber: 'LRV7Q2X',
  petName: 'Pepper',
  phoneNumber: '9165550177',
  zipCode: '95618',
  email: 'ella@example.com',
};

export const createAccounts = (): Account[] => [
  { ...signIns.maya, clientId: clientIds.maya },
  { ...signIns.noah, clientId: clientIds.noah },
  { ...signIns.olivia, clientId: clientIds.olivia },
  { ...signIns.locked, clientId: clientIds.liam, status: 'locked' },
  { ...signIns.migrated, clientId: clientIds.mia, status: 'migrated' },
];

export const clientIds = {
  maya: 'c1a5e0d2-7b34-4f6a-9c21-0d5e8f3a1b01',
  noah: 'c1a5e0d2-7b34-4f6a-9c21-0d5e8f3a1b02',
  liam: 'c1a5e0d2-7b34-4f6a-9c21-0d5e8f3a1b03',
  mia: 'c1a5e0d2-7b34-4f6a-9c21-0d5e8f3a1b04',
  ella: 'c1a5e0d2-7b34-4f6a-9c21-0d5e8f3a1b05',
  olivia: 'c1a5e0d2-7b34-4f6a-9c21-0d5e8f3a1b06',
};
