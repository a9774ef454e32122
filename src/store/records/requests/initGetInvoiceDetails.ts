/*
 * Fetches the visit behind an invoice and keeps it in SELECTED_VISIT. The field is null from the
 * start of the request until data comes, and stays null after a failure, when `onFail` runs
 * instead of `onSuccess`.
 */
import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callForOpenPet } from '../../home/callForOpenPet';
import { request } from '../../request';
import { setSelectedVisitDetails } from '../slice';
import type { VisitSummary } from '../types';

interface GetInvoiceDetails {
  clientId: string | undefined;
  patientId: string | undefined;
  invoiceId: string | undefined;
  onSuccess?: (visit: VisitSummary) => void;
  onFail?: () => void;
}

/** Loads the visit that was tapped. The visit that was shown before is cleared at once. */
export const initGetInvoiceDetails = request(
  'MYPET_REDUCER/initGetInvoiceDetails',
  function* initGetInvoiceDetailsApisWorker(payload: GetInvoiceDetails) {
    const { clientId, patientId, invoiceId, onSuccess, onFail } = payload;
    yield* put(setSelectedVisitDetails(null));
    const { data } = yield* callForOpenPet<VisitSummary>({
      url: API_URLS.GET_INVOICE_BY_ID,
      params: { clientId, patientId, invoiceId },
    });
    if (!data) return onFail?.();
    // Stored before the callback, so `onSuccess` can open something that reads the visit from the
    // state.
    yield* put(setSelectedVisitDetails(data));
    onSuccess?.(data);
  },
  { latestOnly: true },
);
