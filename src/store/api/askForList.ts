import { call, race, take, type SagaGenerator } from 'typed-redux-saga';
import type { ApiArguments } from './Api';
import { callApi, type Answer } from './callApi';
import { changeMade } from './openChanges';

/**
 * Asks for a list that the user changes: his visits, his pets. If he makes a change meanwhile, the list is
 * asked for again: the first answer may lack that change.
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
