import { call, setContext, type SagaGenerator } from 'typed-redux-saga';
import type { ApiArguments } from './Api';

type TimeLimit = Pick<ApiArguments, 'timeLimit'>;

/**
 * Asks the services for something that has to be known before a change can be sent. If the sign-in has
 * expired, the login page says that the change was not saved.
 */
export const askFirst = <T>(ask: () => SagaGenerator<T>, limits?: TimeLimit): SagaGenerator<T> =>
  call(function* () {
    yield* setContext({ asking: { isChange: true, ...limits } });
    return yield* ask();
  });
