import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { goTo } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { initGetInvoiceDetails } from '@/store/records/requests';
import { setSelectedVisitDetails } from '@/store/records/slice';
import type { VisitDetail } from '@/store/records/types';
import { useIsHub } from './hub';

const { Invoices, VisitHistory, VisitSummaries } = RecordCategoryId;

type VisitList = typeof Invoices | typeof VisitHistory | typeof VisitSummaries;

/** Opens a visit's page while its record is still on the way. Invoices show what it cost first. */
export function useOpenVisit(id: VisitList) {
  const dispatch = useAppDispatch();
  const clientId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.ClientGuid);
  const patientId = useAppSelector((state) => state.HOME_REDUCER.PetItem?.PatientGuid);
  const { tapped, shown } = (useIsHub() ? hubTags : tags)[id];

  // Back in the list, no visit is open.
  useFocusEffect(
    useCallback(() => {
      dispatch(setSelectedVisitDetails(null));
    }, [dispatch]),
  );

  return ({ InvoiceId: invoiceId }: VisitDetail) => {
    fireAnalyticEvent(tapped);
    const onSuccess = () => fireAnalyticEvent(shown);
    dispatch(initGetInvoiceDetails({ clientId, patientId, invoiceId, onSuccess }));
    goTo('VisitDetails', { isInvoice: id === Invoices, isFromPetRecords: true });
  };
}

type Tags = Record<VisitList, { tapped?: AnalyticsTag; shown: AnalyticsTag }>;

const shown = 'Pet_Record_VisitSummary_View';

const tags: Tags = {
  [VisitSummaries]: { tapped: 'Pet_Timeline_Visit_Summary', shown },
  [Invoices]: { tapped: 'Pet_Record_Invoice_ViewDetail', shown },
  [VisitHistory]: { tapped: 'Pet_Timeline_Visit_Summary', shown: 'Pet_Record_VisitHistory_View' },
};

const hubTags: Tags = {
  [VisitSummaries]: { shown },
  [Invoices]: { shown },
  [VisitHistory]: { tapped: 'Pet_Record_VisitHistory_Download', shown },
};
