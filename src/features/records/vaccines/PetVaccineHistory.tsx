import { useVisitActions } from '@/components/appointments/useVisitActions';
import { useSheet } from '@/components/overlays/useSheet';
import { VaccineHistorySheet } from '@/components/records/VaccineHistorySheet';
import { VaccineVisit } from '@/components/records/VaccineVisit';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { Vaccines } from '../rows/Vaccines';
import { CategoryPage } from '../shared/CategoryPage';
import { DownloadAll } from '../shared/DownloadAll';
import { useReport } from '../shared/hub';
import { RecordYears } from '../shared/RecordYears';

const id = RecordCategoryId.Vaccines;

/** The vaccines that the pet got, and how it stands with each. */
export default function PetVaccineHistory() {
  const { sheet: vaccine, openSheet, closeSheet } = useSheet<string>();
  const { show, confirm } = useVisitActions();
  const report = useReport();

  return (
    <CategoryPage id={id}>
      <DownloadAll id={id} />
      <RecordYears
        id={id}
        renderYear={(year) => (
          <Vaccines
            {...year}
            onOpen={({ Description }) => {
              report('Pet_Record_Vaccines_ViewVacHistory');
              openSheet(Description);
            }}
            testID={`records/vaccine/record-item${year.index}`}
          />
        )}
      />
      {vaccine && (
        <VaccineHistorySheet name={vaccine} testID="records/vaccine" onClose={closeSheet}>
          <VaccineVisit
            onConfirm={confirm}
            onOpenVisit={(visit) => {
              closeSheet();
              show(visit);
            }}
          />
        </VaccineHistorySheet>
      )}
    </CategoryPage>
  );
}
