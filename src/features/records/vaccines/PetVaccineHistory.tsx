/*
 * Lists a pet's vaccines by year and opens a sheet with the history of the one that is tapped. The
 * tapped row leaves its name and test id in the sheet state, and the sheet is drawn from them for
 * as long as they are there. If the pet's visits include one that findVaccineVisit picks, the
 * sheet also offers to confirm or open it.
 */
import { UpcomingVisit } from '@/components/appointments/UpcomingVisit';
import { usePetVisits } from '@/components/appointments/usePetVisits';
import { useVisitActions } from '@/components/appointments/useVisitActions';
import { useSheet } from '@/components/overlays/useSheet';
import { VaccineHistorySheet } from '@/components/records/VaccineHistorySheet';
import { findVaccineVisit } from '@/foundation/rules/appointments';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { Vaccines } from '../rows/Vaccines';
import { CategoryPage } from '../shared/CategoryPage';
import { DownloadAll } from '../shared/DownloadAll';
import { useReport } from '../shared/hub';
import { RecordYears } from '../shared/RecordYears';

const id = RecordCategoryId.Vaccines;

/** The vaccines that the pet got, and how it stands with each. */
export default function PetVaccineHistory() {
  const { sheet: vaccine, openSheet, closeSheet } = useSheet<{ name: string; testID: string }>();
  const visit = findVaccineVisit(usePetVisits());
  const { show, confirm } = useVisitActions();
  const report = useReport();

  return (
    <CategoryPage id={id}>
      <DownloadAll id={id} />
      <RecordYears
        id={id}
        renderYear={(year) => {
          // Tells the years apart by their index. The sheet gets the same id as the row that
          // opened it.
          const testID = `records/vaccine/record-item${year.index}`;
          return (
            <Vaccines
              {...year}
              onOpen={({ Description: name }) => {
                report('Pet_Record_Vaccines_ViewVacHistory');
                openSheet({ name, testID });
              }}
              testID={testID}
            />
          );
        }}
      />
      {vaccine && (
        <VaccineHistorySheet {...vaccine} onClose={closeSheet}>
          {visit && (
            <UpcomingVisit
              appointment={visit}
              onConfirm={confirm}
              onOpenVisit={() => {
                // Closes the sheet before the visit is shown, so that it is not left open behind
                // it.
                closeSheet();
                show(visit);
              }}
            />
          )}
        </VaccineHistorySheet>
      )}
    </CategoryPage>
  );
}
