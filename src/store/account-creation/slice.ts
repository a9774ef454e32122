import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { formatDate } from '@/foundation/rules/dates';
import { setIsAuthorized } from '../app/persistSlice';
import { fieldSetter } from '../fieldSetter';
import type { CreatedUser, NewUser, PetNameOption } from './types';

/** What the steps of account creation hand on to each other. */
export interface CreateAccountState {
  /** The client number as typed. */
  LORVANE_CLIENT_ID_FROM_USER: { LorvaneClientId: string };
  /** The client's GUID; empty while none is found. */
  CLIENT_ID_FROM_API: { ClientId: string };
  // The answer to the last search for an e-mail address.
  EMAIL_ID_EXIST: boolean | null;
  CLIENT_EXIST: boolean | null;
  MAIL_SENT: boolean | null;
  EMAIL_ID: string;
  /** Signs the new user in at the end. Never stored on the device. */
  CREATE_USER_INFO: NewUser;
  CLIENT_PET_NAME: PetNameOption[];
  /** Read by nothing: the lock after wrong answers is persisted, so that it outlasts a restart. */
  INCORRECT_ATTEMPTS: number;
  ACCOUNTS_LOCKED_ON: string;
  USER_INFO_FROM_API: CreatedUser;
  CREATE_CLIENT_INFO: { email: string; phoneNumber: string };
}

const initialState: CreateAccountState = {
  LORVANE_CLIENT_ID_FROM_USER: { LorvaneClientId: '' },
  CLIENT_ID_FROM_API: { ClientId: '' },
  EMAIL_ID_EXIST: null,
  CLIENT_EXIST: null,
  MAIL_SENT: null,
  EMAIL_ID: '',
  CREATE_USER_INFO: {
    userName: '',
    password: '',
    clientGUID: '',
    accountNumber: '',
    emailOptIn: false,
  },
  CLIENT_PET_NAME: [],
  INCORRECT_ATTEMPTS: 1,
  ACCOUNTS_LOCKED_ON: '',
  USER_INFO_FROM_API: {
    errorMessage: '',
    IsUserCreated: false,
    facebookId: '',
    token: '',
    key: '',
    mailSent: false,
    access_token: '',
    scope: '',
    id_token: '',
    token_type: 0,
    expires_in: '',
    accountId: '',
  },
  CREATE_CLIENT_INFO: { email: '', phoneNumber: '' },
};

const ATTEMPTS_ALLOWED = 3;

const set = fieldSetter<CreateAccountState>();

type EmailAnswer = Pick<
  CreateAccountState,
  'EMAIL_ID_EXIST' | 'CLIENT_EXIST' | 'MAIL_SENT' | 'EMAIL_ID'
>;

export const createAccountSlice = createSlice({
  name: 'CREATE_ACCOUNT_REDUCER',
  initialState,
  reducers: {
    setLorvaneClientIdFromUser: set('LORVANE_CLIENT_ID_FROM_USER'),
    setClientIdFromAPI: set('CLIENT_ID_FROM_API'),
    setCreateUserInfo: set('CREATE_USER_INFO'),
    setCreateClientInfo: set('CREATE_CLIENT_INFO'),
    setEmailID(state, { payload }: PayloadAction<Pick<EmailAnswer, 'EMAIL_ID'>>) {
      state.EMAIL_ID = payload.EMAIL_ID;
    },
    setEmailIDExist(state, { payload }: PayloadAction<EmailAnswer>) {
      state.EMAIL_ID_EXIST = payload.EMAIL_ID_EXIST;
      state.CLIENT_EXIST = payload.CLIENT_EXIST;
      state.MAIL_SENT = payload.MAIL_SENT;
      state.EMAIL_ID = payload.EMAIL_ID;
    },
    setClientPetName: set('CLIENT_PET_NAME'),
    setUserInfoFromAPI: set('USER_INFO_FROM_API'),
    setIncorrectAPIAttempts(state, { payload }: PayloadAction<number>) {
      state.INCORRECT_ATTEMPTS = payload;
      if (payload > ATTEMPTS_ALLOWED) {
        state.ACCOUNTS_LOCKED_ON = formatDate(new Date(), 'isoTimeWithOffset');
      }
    },
    setLockAccount: set('ACCOUNTS_LOCKED_ON'),
    reset: () => initialState,
  },
  extraReducers: (builder) => {
    // A client who is signed in needs the new account's password no more.
    builder.addCase(setIsAuthorized, (state, { payload }) => {
      if (payload) state.CREATE_USER_INFO.password = '';
    });
  },
});

export const {
  setLorvaneClientIdFromUser,
  setClientIdFromAPI,
  setCreateUserInfo,
  setCreateClientInfo,
  setEmailID,
  setEmailIDExist,
  setClientPetName,
  setUserInfoFromAPI,
  setIncorrectAPIAttempts,
  setLockAccount,
  reset: resetCreateAccount,
} = createAccountSlice.actions;
