import { put, select } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import type { VisitSummary } from '../../records/types';
import { request } from '../../request';
import type { RootState } from '../../slices';
import {
  clearHistoryPetVisit,
  setHistoryLocation,
  setHistoryPetItem,
  setHistoryPetVisit,
  setHistoryPetVisitLoading,
} from '../slice';

interface GetHistoryPetVisit {
  clientId: string | undefined;
  patientId: string | undefined;
  invoiceId: string | null | undefined;
  onSuccess: (location: VisitSummary['Location']) => void;
  onFailed: () => void;
}

/** Loads a past visit with its hospital and pet. */
export const initGetHistoryPetVisit = request(
  'MYSCHEDULE_REDUCER/initGetHistoryPetVisit',
  function* initGetHistoryPetVisitWorker(payload: GetHistoryPetVisit) {
    const { clientId, patientId, invoiceId, onSuccess, onFailed } = payload;
    const { HOME_REDUCER, MY_SCHEDULE_REDUCER } = yield* select((state: RootState) => state);
    // Another visit must not stand under this one's heading, whatever the service answers.
    if (MY_SCHEDULE_REDUCER.historyPetVisit.InvoiceId !== invoiceId) {
      yield* put(clearHistoryPetVisit());
    }
    yield* put(setHistoryPetVisitLoading(true));
    const { data, failure } = yield* callApi<VisitSummary>({
      url: API_URLS.GET_INVOICE_BY_ID,
      params: { clientId, patientId, invoiceId },
    });
    if (!data) {
      console.log('Error fetching pet visit history:', failure?.message);
      return onFailed();
    }
    yield* put(setHistoryPetVisit(data));
    yield* put(setHistoryLocation(data.Location));
    yield* put(
      setHistoryPetItem(
        HOME_REDUCER.AllPetList.find(({ PatientGuid }) => PatientGuid === patientId),
      ),
    );
    onSuccess(data.Location);
  },
  { latestOnly: true },
);
