/*
 * Connects the list of visits with the two things a row can do: download a report that is ready,
 * or ask for one. Each year's rows get the same functions from the two hooks. The sheet stands
 * once beside the list, not in each year, because useReportRequest keeps a single visit and state
 * for it.
 */
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { MedicalSummary } from '../rows/MedicalSummary';
import { CategoryPage } from '../shared/CategoryPage';
import { RecordYears } from '../shared/RecordYears';
import { MedicalSummaryModel } from './MedicalSummaryModel';
import { useReportDownload } from './useReportDownload';
import { useReportRequest } from './useReportRequest';

const id = RecordCategoryId.MedicalSummaries;

/** The reports that hospitals write about the pet's visits when the client asks for them. */
export default function PetMedicalSummaryReports() {
  const { progressOf, download, forgetDone } = useReportDownload();
  const { requestReport, requestSheet } = useReportRequest();

  return (
    <CategoryPage id={id} onRefresh={forgetDone}>
      <RecordYears
        id={id}
        renderYear={(year) => (
          <MedicalSummary
            {...year}
            progressOf={progressOf}
            onDownload={download}
            onRequest={requestReport}
            testID=""
          />
        )}
      />
      <MedicalSummaryModel {...requestSheet} />
    </CategoryPage>
  );
}
