import { useSheet } from '@/components/overlays/useSheet';
import { askForPapers } from '@/components/records/askForPapers';
import { useDownloads } from '@/components/records/useDownloads';
import { documentHeaders, encodedAccessToken, getDownloadUrl } from '@/foundation/device/documents';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { useAppSelector } from '@/store';
import type { PetItem } from '@/store/home/types';
import type { VisitSummary } from '@/store/records/types';
import type { VisitPaper } from './sections';

interface VisitPapersOptions {
  /** Pet and visit are missing while they load. */
  pet: PetItem | null | undefined;
  visit: Pick<Partial<VisitSummary>, 'InvoiceId' | 'EncounterId'> | null;
  /** Where on the page the papers are: of two buttons for one paper, only the pressed one is busy. */
  place: string;
  /**
   * How long a button says that its paper is downloaded, in milliseconds. By default until the page closes.
   */
  doneFor?: number;
}

/** Downloads the papers of a visit. Draw the `NoDataSheet` with `noData`: it tells of a missing one. */
export function useVisitPapers({ pet, visit, place, doneFor }: VisitPapersOptions) {
  const user = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO);
  const environment = useAppSelector((state) => state.PERSIST_REDUCER.ENV);
  const { progressOf, start } = useDownloads({ doneFor, place });
  const { sheet, openSheet, closeSheet } = useSheet<'noData'>();

  const fileOf = (link: VisitPaper['link']) => `${pet?.Name}_${link}`;
  const line = visit && `${visit.InvoiceId}`;

  const findSummary = async (invoiceId: string) => {
    const address = await getDownloadUrl(environment, { id: RecordCategoryId.VisitSummaries }, [
      { key: 'invoiceid', value: invoiceId },
      { key: 'patientid', value: pet?.PatientGuid },
      { key: 'clientId', value: user?.ClientGuid },
      { key: 'listType', value: 'visitsummary' },
      { key: 'accessToken', value: encodedAccessToken },
    ]);
    return { address, headers: documentHeaders(user) };
  };

  const findFiled = async (link: VisitPaper['link']) => {
    const papers = await askForPapers(visit?.EncounterId);
    const address =
      link === 'examandoutpatient'
        ? papers?.HasMedical && papers.MedicalUrl
        : papers?.HasFinancial && papers.FinancialUrl;
    return address ? { address } : undefined;
  };

  const find = async (link: VisitPaper['link']) => {
    const invoiceId = visit?.InvoiceId;
    // Without an invoice nobody came, or nothing was done: there are no papers to ask for.
    const document = invoiceId
      ? await (link === 'visitsummary' ? findSummary(invoiceId) : findFiled(link))
      : undefined;
    if (!document) openSheet('noData');
    return document;
  };

  return {
    progressOf: (link: VisitPaper['link']) => progressOf(fileOf(link), line),
    download: (link: VisitPaper['link']) => start(fileOf(link), line, { find: () => find(link) }),
    noData: { visible: sheet === 'noData', onClose: closeSheet },
  };
}
