/*
 * Asks for the visits of a pet through `callForOpenPet`, makes their dates and times readable and
 * stores them. The limit selects the field: the latest visit alone and the list are kept apart, so
 * loading one leaves the other.
 */
import { put } from 'typed-redux-saga';
import { formatDate, readDate } from '@/foundation/rules/dates';
import { API_URLS } from '@/foundation/tables/endpoints';
import { request } from '../../request';
import type { RecentVisit } from '../../visits/types';
import { callForOpenPet } from '../callForOpenPet';
import { setIsRecentPetVisitLoading, setRecentPetVisit, setRecentPetVisitList } from '../slice';

interface GetRecentPetVisit {
  clientId: string | undefined;
  patientId: string | undefined;
  userName: string | undefined;
  /** 1 asks for the latest visit alone. */
  limit: number;
  onSuccess?: () => void;
  onFailed: () => void;
}

/** Loads the latest visits of the open pet. */
export const initGetRecentPetVisit = request(
  'HOME_REDUCER/initGetRecentPetVisit',
  function* initGetRecentPetVisitWorker(payload: GetRecentPetVisit) {
    const { clientId, patientId, userName, limit, onSuccess, onFailed } = payload;
    // If another pet is open when the reply comes, the run ends here: nothing below is stored and
    // neither callback is called.
    const { data: visits } = yield* callForOpenPet<RecentVisit[]>({
      url: API_URLS.GET_ALL_VISITS,
      headers: { UserName: `extranet\\${userName}` },
      params: { clientId, patientId, limit },
    });
    // `callForOpenPet` lets any object through, so a record that is not a list is turned away
    // here.
    if (!Array.isArray(visits)) return onFailed();
    const data = visits.map(withReadableTime);
    yield* put(limit === 1 ? setRecentPetVisit({ data }) : setRecentPetVisitList({ data }));
    yield* put(setIsRecentPetVisitLoading(false));
    onSuccess?.();
  },
  { latestOnly: true },
);

/** "03/05/2024" reads "March 5th, 2024", and "10:30 AM" reads "10:30 a.m." */
function withReadableTime(visit: RecentVisit): RecentVisit {
  // The first space is removed before the new one is put in, so "10:30 AM" and "10:30AM" both
  // become "10:30 a.m." A visit without a time keeps none.
  return {
    ...visit,
    VisitDate: formatDate(readDate(visit.VisitDate), 'ordinalDay'),
    VisitTime: visit.VisitTime?.replace(' ', '').replace('AM', ' a.m.').replace('PM', ' p.m.'),
  };
}
