import { call, race, take, type SagaGenerator } from 'typed-redux-saga';
import type { ApiArguments } from './Api';
import { callApi, type Answer } from './callApi';
import { changeMade } from './openChanges';

/**
 * Asks for a list that the user changes: his visits, his pets. What was asked before the last change
 * doesn't know of it, and is asked again.
 */
export function* askForList<T>(request: ApiArguments): SagaGenerator<Answer<T[]>> {
  while (true) {
    const { answer } = yield* race({
      answer: call(callApi<T[]>, request),
      change: take(changeMade),
    });
    if (answer) return answer;
  }
}
