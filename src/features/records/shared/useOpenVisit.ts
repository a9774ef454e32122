import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { fireAnalyticEvent } from '@/foundation/analytics';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { goTo } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { initGetInvoiceDetails } from '@/store/records/requests';
import { setSelectedVisitDetails } from '@/store/records/slice';
import type { VisitDetail } from '@/store/records/types';

interface OpenVisit {
  /** Shows what the visit cost first. */
  isInvoice: boolean;
  /** Told at the tap, and when the visit has come. */
  openTag: AnalyticsTag;
  viewTag: AnalyticsTag;
}

/** Opens a visit's page while its record is still on the way. */
export function useOpenVisit({ isInvoice, openTag, viewTag }: OpenVisit) {
  const dispatch = useAppDispatch();
  const clientId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.ClientGuid);
  const patientId = useAppSelector((state) => state.HOME_REDUCER.PetItem?.PatientGuid);

  // Back in the list, no visit is open.
  useFocusEffect(
    useCallback(() => {
      dispatch(setSelectedVisitDetails(null));
    }, [dispatch]),
  );

  return ({ InvoiceId: invoiceId }: VisitDetail) => {
    fireAnalyticEvent(openTag);
    dispatch(
      initGetInvoiceDetails({
        clientId,
        patientId,
        invoiceId,
        onSuccess: () => fireAnalyticEvent(viewTag),
      }),
    );
    goTo('VisitDetails', { isInvoice, isFromPetRecords: true });
  };
}
