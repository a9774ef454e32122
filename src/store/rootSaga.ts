import { all, call, fork, takeEvery, takeLatest } from 'typed-redux-saga';
import * as accountCreation from './account-creation/requests';
import * as app from './app/requests';
import * as appointments from './appointments/requests';
import * as booking from './booking/requests';
import * as home from './home/requests';
import * as hospitals from './hospitals/requests';
import * as notifications from './notifications/requests';
import * as petProfile from './pet-profile/requests';
import * as profile from './profile/requests';
import * as records from './records/requests';
import type { AnyRequest } from './request';
import * as scheduling from './scheduling/requests';
import * as signin from './signin/requests';
import * as virtualVisit from './virtual-visit/requests';
import * as visits from './visits/requests';

/** Every request that a screen can dispatch. */
const requests: AnyRequest[] = [
  accountCreation,
  app,
  appointments,
  booking,
  home,
  hospitals,
  notifications,
  petProfile,
  profile,
  records,
  scheduling,
  signin,
  virtualVisit,
  visits,
].flatMap((area) => Object.values(area));

export function* rootSaga() {
  yield* all(requests.map((request) => fork(watch, request)));
}

function* watch(request: AnyRequest) {
  const take = request.latestOnly ? takeLatest : takeEvery;
  yield* take(request.type, function* run({ payload }: { type: string; payload: never }) {
    // What one run throws must not end the other watchers.
    try {
      yield* call(request.worker, payload);
    } catch (error) {
      console.error(`${request.type} failed:`, error);
    }
  });
}
