import { store } from '@/store';
import { initGetPaperLiteData } from '@/store/records/requests';
import type { PaperLiteDocument } from '@/store/records/types';

/** Asks where the exam report and the invoice of a visit lie. Gives nothing when there are none, fails without an answer. */
export const askForPapers = (encounterID: string | undefined) =>
  new Promise<PaperLiteDocument | undefined>((resolve, reject) => {
    store.dispatch(
      initGetPaperLiteData({
        clientId: store.getState().PERSIST_REDUCER.USER_INFO?.ClientGuid,
        encounterID,
        onSuccess: resolve,
        onFailed: () => reject(new Error('No answer about the papers')),
      }),
    );
  });
