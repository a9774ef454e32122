import { call, setContext, type SagaGenerator } from 'typed-redux-saga';

/**
 * Asks what a change needs to know before it is sent. If the sign-in proves to have expired, the login page
 * says that the change was not saved.
 */
export const askFirst = <T>(ask: () => SagaGenerator<T>): SagaGenerator<T> =>
  call(function* () {
    yield* setContext({ asking: { isChange: true } });
    return yield* ask();
  });
