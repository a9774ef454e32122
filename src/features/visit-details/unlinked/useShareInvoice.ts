/*
 * Builds the address and headers of an invoice PDF from the signed-in user and the open pet, and
 * passes them to the common share hook.
 */
import { useShare } from '@/components/records/useShare';
import { documentHeaders, getInvoiceUrl } from '@/foundation/device/documents';
import { startTrace } from '@/platform/performance';
import { useAppSelector } from '@/store';
import type { RecentVisit } from '@/store/visits/types';

/** Hands the invoice of the open pet's latest visit to another app. */
export function useShareInvoice() {
  const { isSharing, share } = useShare();
  const patientId = useAppSelector((state) => state.HOME_REDUCER.InvoicePatientId);
  const user = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO);
  const environment = useAppSelector((state) => state.PERSIST_REDUCER.ENV);

  // Handed to share as a function, so the address is worked out when share calls it and not on
  // render.
  const findInvoice = async (visit: RecentVisit) => {
    const address = await getInvoiceUrl(environment, [
      { key: 'invoiceid', value: visit.InvoiceId },
      { key: 'patientid', value: patientId },
      { key: 'clientId', value: user?.ClientGuid },
      { key: 'listType', value: 'Invoice' },
    ]);
    return { address, headers: documentHeaders(user) };
  };

  const shareInvoice = async (visit: RecentVisit) => {
    // The trace runs from the press until share has finished, so it measures address, download and
    // handover together.
    const trace = startTrace('MyPetsDisplayTimeline.Invoice');
    await share(`${visit.PatientLastName ?? ''}_invoice`, () => findInvoice(visit));
    trace.stop();
  };

  // The flag comes straight from useShare; callers use it to show that work is going on.
  return { isSharing, shareInvoice };
}
