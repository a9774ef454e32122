/*
 * Joins the signed-in user, the environment and the open pet from the store with the category's
 * row in recordCategories. It hands back a progress value and a function that starts the download.
 * The address is built in findDocument, which goes to start as a callback and does not run while
 * the page draws. File name and pet id are given to both progressOf and start, so the two must get
 * the same pair.
 */
import { useDownloads } from '@/components/records/useDownloads';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { documentHeaders, encodedAccessToken, getDownloadUrl } from '@/foundation/device/documents';
import { recordCategories, type RecordCategoryId } from '@/foundation/tables/recordCategories';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { useAppSelector } from '@/store';
import { useFileName } from './useFileName';

/** Downloads all records of a category as one document. */
export function useDownloadAll(id: RecordCategoryId, tag?: AnalyticsTag) {
  const { downloadFileName, paramListType, recordDownloadAnalyticTag } = recordCategories[id];
  const user = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO);
  const environment = useAppSelector((state) => state.PERSIST_REDUCER.ENV);
  const patientId = useAppSelector((state) => state.HOME_REDUCER.PetItem?.PatientGuid);
  const file = useFileName(downloadFileName);
  const { progressOf, start } = useDownloads();

  const findDocument = async () => {
    // Without a client id or a pet id the result is undefined, before an event is sent or an
    // address is asked for.
    if (!user?.ClientGuid || !patientId) return undefined;
    fireAnalyticEvent(tag ?? recordDownloadAnalyticTag);
    fireAnalyticEvent(recordDownloadAnalyticTag);
    const address = await getDownloadUrl(environment, { id }, [
      { key: 'clientid', value: user.ClientGuid },
      { key: 'patientid', value: patientId },
      { key: 'listType', value: paramListType },
      { key: 'accessToken', value: encodedAccessToken },
    ]);
    return { address, headers: documentHeaders(user) };
  };

  return {
    progress: progressOf(file, patientId),
    downloadAll: () => start(file, patientId, { find: findDocument }),
  };
}
