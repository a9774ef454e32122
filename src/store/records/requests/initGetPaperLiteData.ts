import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';
import type { PaperLiteDocument } from '../types';

interface GetPaperLiteData {
  clientId: string | undefined;
  encounterID: string | undefined;
  /** The caller's own mark; comes back with the answer. */
  type?: string;
  /** Gets no document when the visit has none. */
  onSuccess: (document: PaperLiteDocument | undefined, type?: string) => void;
  onFailed: () => void;
}

/** Asks where the exam report and the invoice of a visit lie. */
export const initGetPaperLiteData = request(
  'MYPET_REDUCER/initPaperLiteData',
  function* initGetPaperLiteApisWorker(payload: GetPaperLiteData) {
    const { clientId, encounterID, type, onSuccess, onFailed } = payload;
    const { data } = yield* callApi<PaperLiteDocument[]>({
      url: API_URLS.GET_PAPER_LITE_DOCUMENTS_RECORD_CENTER,
      params: { clientId, encounterId: encounterID },
      // The download that asks tells of a failure.
      isQuiet: true,
    });
    if (!Array.isArray(data)) return onFailed();
    onSuccess(data[0], type);
  },
);
