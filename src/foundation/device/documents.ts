import { settings } from '@/foundation/settings';
import { API_URLS } from '@/foundation/tables/endpoints';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { fetchDocument, removeDocument, saveDocument } from '@/platform/files';
import { showNotice } from '@/platform/notifications';
import { openPdf } from '@/platform/openPdf';
import { sharePdf } from '@/platform/share';
import type { UserInfo } from '@/store/signin/types';

type Query = { key: string; value: string | number | null | undefined }[];
type Headers = Record<string, string>;

/** The access token of document addresses; there, values are written as they are given. */
export const encodedAccessToken = encodeURIComponent(settings.documentAccessToken);

const documentUrl = (base: string, path: string, query: Query) =>
  `${base}${path}/?${query.map(({ key, value }) => `${key}=${value}`).join('&')}`;

/** The address of a category's PDF; the base is the main service's. */
export function getDownloadUrl(base: string, category: { id: RecordCategoryId }, query: Query) {
  return documentUrl(base, endpointOf(category.id).URI, query);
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
export function getDpxDownloadUrl(base: string, query: Query) {
  return documentUrl(base, API_URLS.GET_DOWNLOAD_DPX_PDF_FILE.URI, query);
}

/** The address of what a boarder or groomer wants to see of a pet. It needs no headers. */
export function getBoarderRecordUrl(base: string, query: Query) {
  return documentUrl(base, API_URLS.GET_DOWNLOAD_PDF_BOARDERS_AND_GROOMERS.URI, query);
}

/** The address of a visit's invoice. */
export function getInvoiceUrl(base: string, query: Query) {
  return documentUrl(base, API_URLS.GET_DOWNLOAD_PDF.URI, query);
}

/** The address of the picture that shows a pet's weights as a curve. */
export function getWeightChartUrl(base: string, patientId: string) {
  return documentUrl(base, API_URLS.GET_WEIGHT_TRACKER_IMAGE.URI, [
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

/** Saves a PDF on the device, in place of an older one of that name, and gives its path. */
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

/** Offers a PDF to other apps. A closed share sheet counts as done. */
export async function SharePDF(address: string, name: string, headers?: Headers): Promise<void> {
  const path = await fetchDocument(address, `${name}.pdf`, headers);
  try {
    await sharePdf(path, name);
  } finally {
    removeDocument(path);
  }
}
