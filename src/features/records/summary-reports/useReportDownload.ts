/*
 * Turns a visit into a download: it builds the address from the report's number and the user's own
 * access token, and leaves the running and tracking to useDownloads. The address is put together
 * in a callback given to start, not while the page draws.
 */
import { useDownloads } from '@/components/records/useDownloads';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { getDownloadUrl } from '@/foundation/device/documents';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { useAppSelector } from '@/store';
import type { VisitDetail } from '@/store/records/types';
import { useFileName } from '../shared/useFileName';

/** Downloads medical summary reports that are ready, and tells how far each is. */
export function useReportDownload() {
  const accessToken = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.access_token);
  const environment = useAppSelector((state) => state.PERSIST_REDUCER.ENV);
  const file = useFileName('medical');
  const { progressOf, start, forgetDone } = useDownloads();

  const findReport = async ({ RequestReportID }: VisitDetail) => {
    fireAnalyticEvent('Pet_Record_MSR_Download');
    fireAnalyticEvent('Pet_Record_MSR_Download');
    const address = await getDownloadUrl(environment, { id: RecordCategoryId.MedicalSummaries }, [
      { key: 'documentTypeID', value: 1 },
      { key: 'requestReportID', value: RequestReportID },
      { key: 'accessToken', value: accessToken },
    ]);
    // No headers go along here; the token is part of the address.
    return { address };
  };

  return {
    // All reports of a pet share one file name, such as Rex_medical, so RequestReportID has to
    // tell them apart, here and in start.
    progressOf: (visit: VisitDetail) => progressOf(file, visit.RequestReportID),
    download: (visit: VisitDetail) =>
      start(file, visit.RequestReportID, { find: () => findReport(visit) }),
    forgetDone,
  };
}
