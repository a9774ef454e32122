import type { ImageRequireSource } from 'react-native';
import { IconAssets } from '@/components/assets';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { recordConstants } from '@/foundation/tables/texts/recordConstants';

/** The ids of the record categories; the records route takes them as its `referer`. */
export enum RecordCategoryId {
  MedicalSummaries = 1,
  VisitSummaries,
  TherapyReports,
  Invoices,
  LabRecords,
  Medications,
  Vaccines,
  BoarderAndGroomer,
  VisitHistory,
}

interface RecordCategory {
  /** The list of the pet's record center that the category shows. */
  record:
    | 'VisitDetails'
    | 'ModifiedListLabResults'
    | 'ModifiedMedications'
    | 'ModifiedVaccines'
    | 'ModifiedBoarderGrommers';
  /** A hidden category is never opened. */
  isHidden: boolean;
  headerTitle: string;
  /** What the download service calls the category. */
  paramListType: string;
  /** Without the extension. */
  downloadFileName: string;
  id: RecordCategoryId;
  recordViewAnalyticsTag: AnalyticsTag;
  recordDownloadAnalyticTag: AnalyticsTag;

  // Nothing reads the fields below.
  title: string;
  subTitle: string;
  imagePath: ImageRequireSource;
  testId: string;
  downloadIcon: ImageRequireSource;
  /** Only where a record can be viewed on screen. */
  viewIcon?: ImageRequireSource;
}

/** By category: one that lacks its row does not compile. */
export const recordCategories: Readonly<Record<RecordCategoryId, RecordCategory>> = {
  [RecordCategoryId.MedicalSummaries]: {
    record: 'VisitDetails',
    isHidden: false,
    headerTitle: 'Medical summary reports',
    paramListType: 'medical',
    downloadFileName: 'medical',
    id: RecordCategoryId.MedicalSummaries,
    recordViewAnalyticsTag: 'Pet_Record_MSR',
    recordDownloadAnalyticTag: 'Pet_Record_MSR_Download',
    title: 'Medical summary reports',
    subTitle: 'reports',
    imagePath: IconAssets.ic_medical_records,
    testId: 'medical-summary',
    downloadIcon: IconAssets.ic_download_icon,
  },
  [RecordCategoryId.VisitSummaries]: {
    record: 'VisitDetails',
    isHidden: false,
    headerTitle: 'Visit summaries',
    paramListType: 'visitsummary',
    downloadFileName: 'VisitSummary',
    id: RecordCategoryId.VisitSummaries,
    recordViewAnalyticsTag: 'Pet_Record_VisitSummary',
    recordDownloadAnalyticTag: 'Pet_Record_VisitSummary_Download',
    title: 'Visit summaries',
    subTitle: 'information',
    imagePath: IconAssets.ic_medical_records,
    testId: 'visit-summary',
    downloadIcon: IconAssets.ic_download_icon,
    viewIcon: IconAssets.ic_view_icon,
  },
  [RecordCategoryId.TherapyReports]: {
    record: 'VisitDetails',
    isHidden: false,
    headerTitle: 'Exam & outpatient therapy reports',
    paramListType: 'examandoutpatient',
    downloadFileName: 'OTR',
    id: RecordCategoryId.TherapyReports,
    recordViewAnalyticsTag: 'Pet_Record_OTR',
    recordDownloadAnalyticTag: 'Pet_Record_OTR_Download',
    title: 'Exam & outpatient',
    subTitle: 'therapy reports',
    imagePath: IconAssets.ic_medical_records,
    testId: 'exam-and-outpatient',
    downloadIcon: IconAssets.ic_download_icon,
  },
  [RecordCategoryId.Invoices]: {
    record: 'VisitDetails',
    isHidden: false,
    headerTitle: 'Invoices',
    paramListType: 'invoice',
    downloadFileName: 'Invoice',
    id: RecordCategoryId.Invoices,
    recordViewAnalyticsTag: 'Pet_Record_Invoice',
    recordDownloadAnalyticTag: 'Pet_Record_Invoice_Download',
    title: 'Invoices',
    subTitle: 'records',
    imagePath: IconAssets.ic_invoice_records,
    testId: 'invoice',
    downloadIcon: IconAssets.ic_download_icon,
  },
  [RecordCategoryId.LabRecords]: {
    record: 'ModifiedListLabResults',
    isHidden: false,
    headerTitle: 'Lab records',
    paramListType: 'lab',
    downloadFileName: 'LabHistory',
    id: RecordCategoryId.LabRecords,
    recordViewAnalyticsTag: 'Pet_Record_Labs',
    recordDownloadAnalyticTag: 'Pet_Record_Labs_Download',
    title: 'Lab records',
    subTitle: 'records',
    imagePath: IconAssets.ic_lab_records,
    testId: 'lab-records',
    downloadIcon: IconAssets.ic_download_icon,
  },
  [RecordCategoryId.Medications]: {
    record: 'ModifiedMedications',
    isHidden: false,
    headerTitle: 'Medication\nhistory',
    paramListType: 'medication',
    downloadFileName: 'MedicationHistory',
    id: RecordCategoryId.Medications,
    recordViewAnalyticsTag: 'Pet_Record_Medications',
    recordDownloadAnalyticTag: 'Pet_Record_Medications_Download',
    title: 'Medication history',
    subTitle: 'history',
    imagePath: IconAssets.ic_medication_history,
    testId: 'medication',
    downloadIcon: IconAssets.ic_download_icon,
  },
  [RecordCategoryId.Vaccines]: {
    record: 'ModifiedVaccines',
    isHidden: false,
    headerTitle: 'Vaccine history',
    paramListType: 'vaccine',
    downloadFileName: 'VaccineHistory',
    id: RecordCategoryId.Vaccines,
    recordViewAnalyticsTag: 'Pet_Record_Vaccines',
    recordDownloadAnalyticTag: 'Pet_Record_Vaccines_Download',
    title: 'Vaccine history',
    subTitle: 'history',
    imagePath: IconAssets.ic_vaccine_history,
    testId: 'vaccine',
    downloadIcon: IconAssets.ic_download_icon,
  },
  [RecordCategoryId.BoarderAndGroomer]: {
    record: 'ModifiedBoarderGrommers',
    isHidden: false,
    headerTitle: 'Boarder & groomer health info',
    paramListType: 'Boarder',
    downloadFileName: 'Boarder&Groomer',
    id: RecordCategoryId.BoarderAndGroomer,
    recordViewAnalyticsTag: 'Pet_Record_BoarderGroomer',
    recordDownloadAnalyticTag: 'Pet_Record_BoarderGroomer_Download',
    title: 'Boarder & groomer health info',
    subTitle: 'records',
    imagePath: IconAssets.ic_boarder_groomer_records,
    testId: 'boarder-and-groomer',
    downloadIcon: IconAssets.ic_download_icon,
  },
  [RecordCategoryId.VisitHistory]: {
    record: 'VisitDetails',
    isHidden: false,
    headerTitle: 'Visit history',
    paramListType: 'visithistory',
    downloadFileName: 'VisitHistory',
    id: RecordCategoryId.VisitHistory,
    recordViewAnalyticsTag: 'Pet_Record_VisitHistory',
    recordDownloadAnalyticTag: 'Pet_Record_VisitHistory_Download',
    title: 'Visit history',
    subTitle: 'information',
    imagePath: IconAssets.ic_medical_records,
    testId: 'visit-history',
    downloadIcon: IconAssets.ic_download_icon,
    viewIcon: IconAssets.ic_view_icon,
  },
};

/** The same rows, in the order of their ids. */
export const RecordCarouselData: readonly RecordCategory[] = Object.values(recordCategories);

/** The category that a route's referer opens, if it names one. */
export function findRecordCategory(referer: number | string | undefined) {
  return RecordCarouselData.find(({ id, isHidden }) => id === referer && !isHidden);
}

const titles = recordConstants.FILETER_HEADER_TITLE;

const filterTitles: Record<RecordCategoryId, string> = {
  [RecordCategoryId.MedicalSummaries]: titles[0],
  [RecordCategoryId.VisitSummaries]: titles[1],
  [RecordCategoryId.TherapyReports]: titles[2],
  [RecordCategoryId.Invoices]: titles[3],
  [RecordCategoryId.LabRecords]: titles[4],
  [RecordCategoryId.Medications]: titles[5],
  [RecordCategoryId.Vaccines]: titles[6],
  [RecordCategoryId.BoarderAndGroomer]: titles[7],
  [RecordCategoryId.VisitHistory]: titles[8],
};

/** The title of the page that narrows a category; without a category it speaks of medical summaries. */
export const recordFilterTitle = (id: RecordCategoryId | undefined) =>
  id ? filterTitles[id] : recordConstants.FILTER_BY_SUMMARY;
