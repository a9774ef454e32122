import { getMainAddress } from '@/foundation/config';
import { settings } from '@/foundation/settings';
import { API_URLS } from '@/foundation/tables/endpoints';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { fetchDocument, saveDocument } from '@/platform/files';
import { showNotice } from '@/platform/notifications';
import { sharePdf } from '@/platform/share';
import type { UserInfo } from '@/store/signin/types';
import { openPdf } from './openPdf';

type Query = { key: string; value: string | number | null | undefined }[];
type Headers = Record<string, string>;
/** The environment's name, as the store keeps it. */
type Environment = string | undefined;

/** The access token of document addresses, encoded: `documentUrl` writes each value as it is given. */
export const encodedAccessToken = encodeURIComponent(settings.documentAccessToken);

/** Where the main service of an environment has a document. Fails while its address is unknown. */
async function documentUrl(environment: Environment, path: string, query: Query) {
  const base = await getMainAddress(environment);
  if (!base) throw new Error('The address of the services is unknown');
  return `${base}${path}/?${query.map(({ key, value }) => `${key}=${value}`).join('&')}`;
}

/** The address of a category's PDF. */
export function getDownloadUrl(
  environment: Environment,
  category: { id: RecordCategoryId },
  query: Query,
) {
  return documentUrl(environment, endpointOf(category.id).URI, query);
}

function endpointOf(id: RecordCategoryId) {
  switch (id) {
    case RecordCategoryId.MedicalSummaries:
      return API_URLS.GET_DOWNLOAD_RECORD_CENTER_MSR_PDF_FILE;
    case RecordCategoryId.TherapyReports:
    case RecordCategoryId.Invoices:
      return API_URLS.GET_PAPER_LITE_DOCUMENTS_RECORD_CENTER;
    default:
      return API_URLS.GET_DOWNLOAD_RECORD_CENTER_PDF_FILE;
  }
}

/** The address of the card for a therapeutic diet. */
export function getDpxDownloadUrl(environment: Environment, query: Query) {
  return documentUrl(environment, API_URLS.GET_DOWNLOAD_DPX_PDF_FILE.URI, query);
}

/** The address of what a boarder or groomer wants to see of a pet. It needs no headers. */
export function getBoarderRecordUrl(environment: Environment, query: Query) {
  return documentUrl(environment, API_URLS.GET_DOWNLOAD_PDF_BOARDERS_AND_GROOMERS.URI, query);
}

/** The address of a visit's invoice. */
export function getInvoiceUrl(environment: Environment, query: Query) {
  return documentUrl(environment, API_URLS.GET_DOWNLOAD_PDF.URI, query);
}

/** The address of the picture that shows a pet's weights as a curve. */
export function getWeightChartUrl(environment: Environment, patientId: string) {
  return documentUrl(environment, API_URLS.GET_WEIGHT_TRACKER_IMAGE.URI, [
    { key: 'patientId', value: patientId },
  ]);
}

/** What a document request of a client carries; nothing when the token or the key is missing. */
export function documentHeaders(user: UserInfo | null, withClientId = false): Headers | undefined {
  if (!user?.Token || !user.Key) return undefined;
  return {
    Authorization: `Bearer ${user.Token}`,
    Key: user.Key,
    ...(withClientId && { ClientID: `${user.ClientGuid}` }),
  };
}

/** Saves a PDF on the device beside those of the same name, and gives its path. */
export function downloadPDF(address: string, name: string, headers?: Headers): Promise<string> {
  return saveDocument(address, `${name}.pdf`, headers);
}

/** Shows a saved PDF, and leaves a notice that opens it again; false when no app can show it. */
export async function openDownloadedPdf(path: string, name: string): Promise<boolean> {
  const notice = {
    id: `local-notification-${Math.random()}`,
    title: `${name}.pdf`,
    body: `${name} report`,
    data: { CustomAction: 'openfile', CustomActionModule: 'openPdf', CustomActionID: path },
  };
  // The document matters, the notice is an extra.
  showNotice(notice).catch(() => undefined);
  return openPdf(path);
}

/** Fetches a PDF to share, and gives its path. */
export function fetchPDF(address: string, name: string, headers?: Headers): Promise<string> {
  return fetchDocument(address, `${name}.pdf`, headers);
}

/** Offers a fetched PDF to other apps. A closed share sheet counts as done. */
export function SharePDF(path: string, name: string): Promise<void> {
  return sharePdf(path, name);
}
