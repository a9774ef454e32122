import { fireAnalyticEvent } from '@/foundation/analytics';
import { getConfig } from '@/foundation/config';
import {
  documentHeaders,
  encodedAccessToken,
  getDpxDownloadUrl,
} from '@/foundation/device/documents';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { useAppSelector } from '@/store';
import type { MedicationRecord } from '@/store/records/types';
import { useDownloads, type DownloadProgress } from './useDownloads';

type DietPassRecord = Pick<MedicationRecord, 'InvoiceLineItemID'>;

export interface DietPassDownloads {
  progressOf: (record: DietPassRecord) => DownloadProgress | undefined;
  download: (record: DietPassRecord) => void;
}

/** The DietPasses of the open pet: the cards with which a shop sells its therapeutic diets. */
export function useDietPass(tag?: AnalyticsTag): DietPassDownloads {
  const user = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO);
  const environment = useAppSelector((state) => state.PERSIST_REDUCER.ENV);
  const pet = useAppSelector((state) => state.HOME_REDUCER.PetItem);
  const { progressOf, start } = useDownloads();
  const file = `DietPass-${pet?.Name.replace(/[^A-Za-z0-9 ]/g, '')}`;

  const find = async ({ InvoiceLineItemID }: DietPassRecord) => {
    if (tag) fireAnalyticEvent(tag);
    const base = (await getConfig())?.api?.API_BASE_URLS?.[environment ?? ''];
    if (!base) throw new Error('The address of the services is unknown');
    const address = getDpxDownloadUrl(base, [
      { key: 'clientid', value: user?.ClientGuid },
      { key: 'patientid', value: pet?.PatientGuid },
      { key: 'invoiceLineItemID', value: InvoiceLineItemID },
      { key: 'accessToken', value: encodedAccessToken },
    ]);
    return { address, headers: documentHeaders(user, true) };
  };

  return {
    progressOf: ({ InvoiceLineItemID }) => progressOf(file, InvoiceLineItemID),
    download: (record) => start(file, record.InvoiceLineItemID, { find: () => find(record) }),
  };
}
