/*
 * Gives a list of visits the function for a tap on one of them: it sends the tapped event, then
 * goes to VisitDetails and hands over the shown tag. Which tags these are depends on the list and
 * on whether the page is in the hub.
 */
import { fireAnalyticEvent } from '@/foundation/analytics';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { goTo } from '@/navigation';
import { useAppSelector } from '@/store';
import type { VisitDetail } from '@/store/records/types';
import { useIsHub } from './hub';

const { Invoices, VisitHistory, VisitSummaries } = RecordCategoryId;

type VisitList = typeof Invoices | typeof VisitHistory | typeof VisitSummaries;

/** Opens a visit's page. Invoices show what it cost first. */
export function useOpenVisit(id: VisitList) {
  const petId = useAppSelector((state) => state.HOME_REDUCER.PetItem?.PatientGuid) ?? '';
  // Invoices outside the hub, for example, give Pet_Record_Invoice_ViewDetail as tapped and
  // Pet_Record_VisitSummary_View as shown.
  const { tapped, shown } = (useIsHub() ? hubTags : tags)[id];

  return ({ InvoiceId }: VisitDetail) => {
    fireAnalyticEvent(tapped);
    goTo('VisitDetails', {
      petId,
      invoiceId: InvoiceId ?? '',
      isInvoice: id === Invoices,
      isFromPetRecords: true,
      shownTag: shown,
    });
  };
}

/**
 * A list may lack a tapped tag, but shown is required, because VisitDetails gets it as shownTag.
 */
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
