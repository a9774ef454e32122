/*
 * Keeps accounts, reset tokens and sessions in the shared `state`. Signing in and creating an
 * account both end in `signIn`, which adds the session that the web site's hand-off later looks up
 * by token. A password reset takes three calls joined by one token: the mail request stores it,
 * the validation only looks it up, and the reset uses it up. Creating an account needs the client
 * id that `GetClientForValidate` returns for a client number, and both of those calls demand the
 * access token.
 */
import { randomUUID } from 'node:crypto';
import type { UserInfo } from '@/store/signin/types';
import type { Account } from '../data/accounts';
import { type Endpoints, plainName, refuse, same } from '../endpoint';
import type { State } from '../state';

interface NewUser {
  userName: string;
  password: string;
  clientGUID: string;
  accountNumber: string;
  emailOptIn?: boolean;
  accessToken: string;
}

interface Wishes {
  ClientId: string;
  Email: string;
  PhoneNumber: string;
  ConsentOffers: boolean;
  SMSOptIn: boolean;
  PhoneOptIn: boolean;
}

/** Signing in, new passwords, new accounts. */
export function securityApi(state: State): Endpoints {
  // One text may be either the user name or the email, so new accounts must be unique in both.
  const accountOf = (name: string) =>
    state.accounts.find(({ userName, email }) => same(name, userName) || same(name, email));

  return {
    'POST SecurityApi/validateUser': async (c) => {
      const { Username, Password } = await c.req.json<{ Username: string; Password: string }>();
      const account = accountOf(plainName(Username));
      // A status blocks the sign-in even with the right password. The two flags in the answer tell
      // the app which status it was; both are false for an unknown name.
      if (!account || account.password !== Password || account.status) {
        return {
          ValidUser: false,
          IsUserLockedOut: account?.status === 'locked',
          LoggedinFirstTime: account?.status === 'migrated',
        };
      }
      return signIn(state, account);
    },

    'GET SecurityApi/SendResetPasswordMail': (c) => {
      const account = accountOf(c.req.query('toAddress') ?? '');
      if (account) {
        // The token leads to the user name, not to the account itself. The mail is only put in
        // `state.outbox`, where a test can read the link through `GET outbox`.
        const token = randomUUID();
        state.secrets.set(token, account.userName);
        state.outbox.push({ to: account.email, text: `/?ResetPassword&token=${token}` });
      }
      return { UserExists: Boolean(account) };
    },

    'GET SecurityApi/ValidateResetPasswordToken': (c) =>
      state.secrets.has(c.req.query('token') ?? ''),

    'GET SecurityApi/ResetPassword': (c) => {
      const { token = '', password } = c.req.query();
      // An unknown or used token gives undefined here, which equals no user name, so the reset
      // answers false.
      const account = state.accounts.find(({ userName }) => userName === state.secrets.get(token));
      if (!account || !password) return false;
      // Clearing the status is what lets a locked or migrated account sign in again. The token is
      // deleted only after this, so a call without a password leaves it usable.
      Object.assign(account, { password, status: undefined });
      state.secrets.delete(token);
      return true;
    },

    'GET SecurityApi/CheckClientIdExists': (c) => {
      const client = state.clients.find((each) =>
        same(each.AccountNumber, c.req.query('clientId')),
      );
      // An unknown client number leaves `client` undefined, which matches no account and gives
      // false.
      return state.accounts.some(({ clientId }) => clientId === client?.ClientID);
    },

    'GET SecurityApi/GetClientForValidate': (c) => {
      // Checked before the lookup, so a wrong token gets 403 whether or not the client number
      // exists.
      checkAccessToken(c.req.query('accessToken'));
      const number = c.req.query('accountNumber');
      const client = state.clients.find(({ AccountNumber }) => same(AccountNumber, number));
      return client?.ClientID ?? refuse(404, 'Nobody has that client number.');
    },

    'POST SecurityApi/CreateUser': async (c) => {
      const { userName, password, clientGUID, accessToken } = await c.req.json<NewUser>();
      checkAccessToken(accessToken);
      const email = plainName(userName);
      // Taken means either that the name is in use or that this client already has an account: one
      // client, one account.
      const isTaken =
        accountOf(email) || state.accounts.some(({ clientId }) => clientId === clientGUID);
      const client = state.clients.find(({ ClientID }) => ClientID === clientGUID);
      if (!client || isTaken) {
        return { IsUserCreated: false, errorMessage: 'There is an account already.' };
      }
      // The email doubles as user name. No status is set, so the account can sign in with its
      // password from now on.
      const account = { userName: email, email, password, clientId: clientGUID };
      state.accounts.push(account);
      client.Email = email;
      const { Token, Key, access_token, scope, id_token, token_type, expires_in, accountId } =
        signIn(state, account);
      return {
        IsUserCreated: true,
        errorMessage: '',
        facebookId: '',
        token: Token,
        key: Key,
        mailSent: true,
        access_token,
        scope,
        id_token,
        token_type,
        expires_in,
        accountId,
      };
    },

    'POST SecurityApi/SavePreferences': async (c) => {
      const wishes = await c.req.json<Wishes>();
      const client = state.clients.find(({ ClientID }) => ClientID === wishes.ClientId);
      if (!client) return false;
      // Only the client record changes; the account keeps the email it signs in with.
      Object.assign(client, { Email: wishes.Email, CellPhoneNumber: digits(wishes.PhoneNumber) });
      Object.assign(client.preferences, {
        ConsentEmailToAutomated: wishes.ConsentOffers,
        ConsentSmsToAutomated: wishes.SMSOptIn,
        ConsentPhoneToAutomated: wishes.PhoneOptIn,
      });
      return true;
    },
  };
}

/**
 * Opens a session without looking at password or status, so callers must have settled both. The
 * ids are built from the end of the client id: one ending in 1b01 gives M-1b01 and A-1b01.
 */
function signIn(state: State, { userName, email, clientId }: Account): UserInfo {
  const session: UserInfo = {
    Token: randomUUID(),
    Key: randomUUID(),
    UserName: userName,
    UserEmail: email,
    ClientGuid: clientId,
    UserMembershipId: `M-${clientId.slice(-4)}`,
    access_token: randomUUID(),
    id_token: randomUUID(),
    expires_in: 3600,
    scope: 'openid profile',
    token_type: 'Bearer',
    accountId: `A-${clientId.slice(-4)}`,
    ValidUser: true,
    LoggedinFirstTime: false,
    IsUserLockedOut: false,
  };
  // Earlier sessions of the same account stay, so several devices can be signed in at once.
  state.sessions.push(session);
  return session;
}

/**
 * Turns (916) 555-0177 into 9165550177; a missing text becomes an empty one.
 */
export const digits = (text = '') => text.replaceAll(/\D/g, '');

/** The token that every installation of the app sends. */
const ACCESS_TOKEN =
  process.env.EXPO_PUBLIC_DOCUMENT_ACCESS_TOKEN ?? '{3d9e0a71-58b2-4e6f-91c4-2f7a6b0d8e53}';

/**
 * `refuse` doesn't return, so callers can go on without testing a result.
 */
export function checkAccessToken(token: string | undefined) {
  if (token !== ACCESS_TOKEN) refuse(403, 'The access token is wrong.');
}
