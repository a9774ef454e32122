import { fireAnalyticEvent } from '@/foundation/analytics';
import {
  documentHeaders,
  encodedAccessToken,
  getDpxDownloadUrl,
} from '@/foundation/device/documents';
import { readDate } from '@/foundation/rules/dates';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { useAppSelector } from '@/store';
import type { PetItem } from '@/store/home/types';
import type { MedicationRecord } from '@/store/records/types';
import { useDownloads, type DownloadProgress } from './useDownloads';

type DietPassRecord = Pick<MedicationRecord, 'InvoiceLineItemID' | 'DPxExpiryDate'> & {
  Description?: string;
};

export interface DietPassDownloads {
  progressOf: (record: DietPassRecord) => DownloadProgress | undefined;
  download: (record: DietPassRecord) => void;
}

interface DietPassOptions {
  /** Reported with each download. */
  tag?: AnalyticsTag;
  /** By default the pet whose pages are open. */
  pet?: PetItem;
  /** Each diet has a file of its own, which also tells whether the card has expired. */
  isNamedAfterDiet?: boolean;
}

/** A pet's DietPasses: the cards with which a shop sells its therapeutic diets. */
export function useDietPass({
  tag,
  pet,
  isNamedAfterDiet,
}: DietPassOptions = {}): DietPassDownloads {
  const user = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO);
  const environment = useAppSelector((state) => state.PERSIST_REDUCER.ENV);
  const openPet = useAppSelector((state) => state.HOME_REDUCER.PetItem);
  const { progressOf, start } = useDownloads();
  const { PatientGuid, Name } = pet ?? openPet ?? {};

  const fileOf = ({ Description, DPxExpiryDate }: DietPassRecord) => {
    if (!isNamedAfterDiet) return `DietPass-${plain(Name)}`;
    const end = readDate(DPxExpiryDate);
    const hasExpired = end !== undefined && end < new Date();
    return `DietPass-${hasExpired ? 'Expired-' : ''}${plain(Name)}-${plain(Description)}`;
  };

  const find = async ({ InvoiceLineItemID }: DietPassRecord) => {
    if (tag) fireAnalyticEvent(tag);
    const address = await getDpxDownloadUrl(environment, [
      { key: 'clientid', value: user?.ClientGuid },
      { key: 'patientid', value: PatientGuid },
      { key: 'invoiceLineItemID', value: InvoiceLineItemID },
      { key: 'accessToken', value: encodedAccessToken },
    ]);
    return { address, headers: documentHeaders(user, true) };
  };

  return {
    progressOf: (record) => progressOf(fileOf(record), record.InvoiceLineItemID),
    download: (record) =>
      start(fileOf(record), record.InvoiceLineItemID, { find: () => find(record) }),
  };
}

const plain = (text: string | null | undefined) => (text ?? '').replace(/[^A-Za-z0-9 ]/g, '');
