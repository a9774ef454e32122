import { call, setContext, type SagaGenerator } from 'typed-redux-saga';
import { PATIENCE } from '@/platform/timeLimit';

/**
 * Asks the services for something that has to be known before a change can be sent. If the sign-in has
 * expired, the login page says that the change was not saved. If no answer comes, the user hears of it, even
 * when the error sheet has just told of an earlier load.
 */
export const askFirst = <T>(ask: () => SagaGenerator<T>, timeLimit = PATIENCE): SagaGenerator<T> =>
  call(function* () {
    yield* setContext({ asking: { isChange: true, timeLimit } });
    return yield* ask();
  });
