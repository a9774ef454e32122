import { act } from '@testing-library/react-native';
import { setAppConfig, type AppConfig } from '@/foundation/config';
import { send } from '@/platform/http';
import { store } from '@/store';
import { setIsAuthorized } from '@/store/app/persistSlice';
import { initLoginUser } from '@/store/signin/requests';
import type { RootState } from '@/store/slices';
import { startServices } from '../../services';
import { signIns } from '../../services/data/accounts';
import type { LoggedRequest, State } from '../../services/state';
import { hearAnswers } from './underWay';

/** Enough for a busy machine, and less than a test may take. */
const TIME_LIMIT = 15_000;

/** Runs a test file's store against services of its own, over HTTP. Nobody is signed in yet. */
export function withServices() {
  let services: Awaited<ReturnType<typeof startServices>>;
  // What reaches the screens while a test waits for this is drawn before it goes on.
  const ask = async <Reply>(path: string, body?: object) => {
    const method = body ? 'POST' : 'GET';
    const { data } = await act(() => send({ base: services.url, path, method, body }));
    return data as Reply;
  };

  beforeAll(async () => {
    services = await startServices({ port: 0 });
    const { result } = await ask<{ result: AppConfig }>('functions/appConfig', { data: {} });
    await setAppConfig(result, () => {});
  });
  afterAll(() => services.stop());

  return {
    store,
    signIn,
    answer,
    until,
    holdBack,
    /**
     * Sets one of the services' switches: `switchTo('next', { path: 'GetClient', status: 500 })`. It counts for
     * what the app asks from now on.
     */
    switchTo: async (name: string, value: object = {}) => {
      await hearAnswers();
      return ask(`testing/${name}`, value);
    },
    /** What the services were asked so far, oldest first, by a piece of the path. */
    requests: async (path = '') =>
      (await ask<LoggedRequest[]>('testing/requests')).filter((each) => each.path.includes(path)),
    /** What the services mailed to an address, oldest first. */
    mails: async (address: string) =>
      (await ask<State['outbox']>('testing/outbox')).filter(({ to }) => to === address),
  };
}

/** Signs in the client with pets, records and appointments, or another one. */
async function signIn({ email, password } = signIns.maya) {
  await answer((on) =>
    initLoginUser({
      LOGIN_INFO: { emailaddress: email, password },
      onSuccess: on('success'),
      onFailure: on('failure'),
    }),
  );
  store.dispatch(setIsAuthorized(true));
}

type Callback = (...values: unknown[]) => void;

/**
 * Dispatches a request and waits for the first of its callbacks; gives its name and its values:
 * `await answer((on) => initX({ onSuccess: on('success') }))` becomes `['success', …]`.
 */
function answer(request: (on: (name: string) => Callback) => Parameters<typeof store.dispatch>[0]) {
  return inTime(
    new Promise<unknown[]>((resolve) => {
      store.dispatch(
        request(
          (name) =>
            (...values) =>
              resolve([name, ...values]),
        ),
      );
    }),
  );
}

/** Waits until the state has what is looked for, and gives it. */
function until<Found>(find: (state: RootState) => Found) {
  return inTime(
    new Promise<Exclude<Found, false | null | undefined>>((resolve) => {
      const look = () => {
        const found = find(store.getState());
        if (found) resolve(found as Exclude<Found, false | null | undefined>);
        return Boolean(found);
      };
      if (look()) return;
      const stop = store.subscribe(() => look() && stop());
    }),
  );
}

/**
 * Holds back the answers to requests whose address has this piece. What it returns lets them go once all others
 * have come; by its end the app has heard them.
 */
function holdBack(piece: string) {
  const { fetch } = globalThis;
  let letGo = () => {};
  const gate = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  globalThis.fetch = async (address, request) => {
    const reply = fetch(address, request);
    if (String(address).includes(piece)) await gate;
    return reply;
  };
  return async () => {
    await hearAnswers();
    globalThis.fetch = fetch;
    letGo();
    await hearAnswers();
  };
}

function inTime<T>(wait: Promise<T>) {
  let timer: ReturnType<typeof setTimeout>;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('Nothing came in time')), TIME_LIMIT);
  });
  return Promise.race([wait, late]).finally(() => clearTimeout(timer));
}
