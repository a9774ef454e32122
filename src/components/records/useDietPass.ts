import { fireAnalyticEvent } from '@/foundation/analytics';
import { getMainAddress } from '@/foundation/config';
import {
  documentHeaders,
  encodedAccessToken,
  getDpxDownloadUrl,
} from '@/foundation/device/documents';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { useAppSelector } from '@/store';
import type { PetItem } from '@/store/home/types';
import type { MedicationRecord } from '@/store/records/types';
import { useDownloads, type DownloadProgress } from './useDownloads';

type DietPassRecord = Pick<MedicationRecord, 'InvoiceLineItemID'>;

export interface DietPassDownloads {
  progressOf: (record: DietPassRecord) => DownloadProgress | undefined;
  download: (record: DietPassRecord) => void;
}

interface DietPassOptions {
  /** Reported with each download. */
  tag?: AnalyticsTag;
  /** By default the open one. */
  pet?: PetItem;
  /** A failure shows no message. */
  isSilent?: boolean;
}

/** A pet's DietPasses: the cards with which a shop sells its therapeutic diets. */
export function useDietPass({ tag, pet, isSilent }: DietPassOptions = {}): DietPassDownloads {
  const user = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO);
  const environment = useAppSelector((state) => state.PERSIST_REDUCER.ENV);
  const openPet = useAppSelector((state) => state.HOME_REDUCER.PetItem);
  const { progressOf, start } = useDownloads();
  const { PatientGuid, Name = '' } = pet ?? openPet ?? {};
  const file = `DietPass-${Name.replace(/[^A-Za-z0-9 ]/g, '')}`;

  const find = async ({ InvoiceLineItemID }: DietPassRecord) => {
    if (tag) fireAnalyticEvent(tag);
    const base = await getMainAddress(environment);
    if (!base) throw new Error('The address of the services is unknown');
    const address = getDpxDownloadUrl(base, [
      { key: 'clientid', value: user?.ClientGuid },
      { key: 'patientid', value: PatientGuid },
      { key: 'invoiceLineItemID', value: InvoiceLineItemID },
      { key: 'accessToken', value: encodedAccessToken },
    ]);
    return { address, headers: documentHeaders(user, true) };
  };

  return {
    progressOf: ({ InvoiceLineItemID }) => progressOf(file, InvoiceLineItemID),
    download: (record) =>
      start(file, record.InvoiceLineItemID, { find: () => find(record), isSilent }),
  };
}
