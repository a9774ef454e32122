/*
 * Maps a record category to its page and draws that page within the hub's context, set to true.
 * The pages take no props: they learn from the context that they are part of the hub and can
 * behave differently there, as the boarder page does with its download.
 */
import type { ComponentType } from 'react';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import PetBoarderHealthInfo from '../boarding/PetBoarderHealthInfo';
import PetExamTherapyReports from '../exam-reports/PetExamTherapyReports';
import PetInvoices from '../lists/PetInvoices';
import PetLabRecords from '../lists/PetLabRecords';
import PetVisitSummaries from '../lists/PetVisitSummaries';
import PetMedicationHistory from '../medications/PetMedicationHistory';
import { HubContext } from '../shared/hub';
import PetMedicalSummaryReports from '../summary-reports/PetMedicalSummaryReports';
import PetVaccineHistory from '../vaccines/PetVaccineHistory';
import PetVisitHistory from '../visit-history/PetVisitHistory';

/** A category's own page as a part of the hub. */
export function HubCategory({ id }: { id: RecordCategoryId }) {
  // Another id usually means another component, so React unmounts the old page and its state goes
  // with it.
  const Page = pages[id];
  return (
    <HubContext value>
      <Page />
    </HubContext>
  );
}

/**
 * The Record type demands a page for every category, so a new id without one fails the type check.
 */
const pages: Record<RecordCategoryId, ComponentType> = {
  [RecordCategoryId.MedicalSummaries]: PetMedicalSummaryReports,
  [RecordCategoryId.VisitSummaries]: PetVisitSummaries,
  [RecordCategoryId.TherapyReports]: PetExamTherapyReports,
  [RecordCategoryId.Invoices]: PetInvoices,
  [RecordCategoryId.LabRecords]: PetLabRecords,
  [RecordCategoryId.Medications]: PetMedicationHistory,
  [RecordCategoryId.Vaccines]: PetVaccineHistory,
  [RecordCategoryId.BoarderAndGroomer]: PetBoarderHealthInfo,
  [RecordCategoryId.VisitHistory]: PetVisitHistory,
};
