/*
 * Lists the visits by year and downloads the report of the one that is pressed. A press goes
 * through download to start, which is given findReport to ask for the visit's papers and answer
 * with an address. Without a report the sheet opens instead. The progress comes back to the row by
 * file name and visit id.
 */
import { useSheet } from '@/components/overlays/useSheet';
import { askForPapers } from '@/components/records/askForPapers';
import { NoDataSheet } from '@/components/records/NoDataSheet';
import { useDownloads } from '@/components/records/useDownloads';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import type { VisitDetail } from '@/store/records/types';
import { ExamOutpatient } from '../rows/ExamOutpatient';
import { CategoryPage } from '../shared/CategoryPage';
import { useReport } from '../shared/hub';
import { RecordYears } from '../shared/RecordYears';
import { useFileName } from '../shared/useFileName';

const id = RecordCategoryId.TherapyReports;

/** What the vets wrote about the pet's exams and therapies, to download visit by visit. */
export default function PetExamTherapyReports() {
  const file = useFileName('OTR');
  const { progressOf, start } = useDownloads({ doneFor: 3000 });
  const { sheet, openSheet, closeSheet } = useSheet<'noData'>();
  const report = useReport();

  const findReport = async (visit: VisitDetail) => {
    // Called before the answer is known, so a request that finds nothing is counted here, while
    // the event further down is sent only with an address.
    report('Pet_Record_OTR_Download');
    const papers = await askForPapers(visit.EncouterId);
    // Both are needed: the flag can be set with an empty address, and an address can come with the
    // flag unset. Either way the sheet opens and no address is returned.
    if (!papers?.HasMedical || !papers.MedicalUrl) {
      openSheet('noData');
      return undefined;
    }
    fireAnalyticEvent('Pet_Record_OTR_Download');
    return { address: papers.MedicalUrl };
  };

  // The file name and visit id must be the same pair that progressOf gets below, or the row would
  // not show its own download.
  const download = (visit: VisitDetail) =>
    start(file, visit.EncouterId, { find: () => findReport(visit) });

  return (
    <CategoryPage id={id}>
      <RecordYears
        id={id}
        renderYear={(year) => (
          <ExamOutpatient
            {...year}
            testID="ExamOutpatient"
            progressOf={(visit) => progressOf(file, visit.EncouterId)}
            onDownload={download}
          />
        )}
      />
      <NoDataSheet visible={sheet === 'noData'} onClose={closeSheet} />
    </CategoryPage>
  );
}
