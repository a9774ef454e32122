import type { ImageRequireSource } from 'react-native';
import { IconAssets } from '@/components/assets';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { recordConstants } from '@/foundation/tables/texts/recordConstants';

/** Also the number that the records route takes. */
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
  title: string;
  subTitle: string;
  /** The list of the pet's record center that the category shows. */
  record:
    | 'VisitDetails'
    | 'ModifiedListLabResults'
    | 'ModifiedMedications'
    | 'ModifiedVaccines'
    | 'ModifiedBoarderGrommers';
  imagePath: ImageRequireSource;
  /** A hidden category is never opened. */
  isHidden: boolean;
  testId: string;
  headerTitle: string;
  /** What the download service calls the category. */
  paramListType: string;
  /** Without the extension. */
  downloadFileName: string;
  id: RecordCategoryId;
  recordViewAnalyticsTag: AnalyticsTag;
  recordDownloadAnalyticTag: AnalyticsTag;
  downloadIcon: ImageRequireSource;
  /** Only where a record can be viewed on screen. */
  viewIcon?: ImageRequireSource;
}

/** By category: one that lacks its row does not compile. */
export const recordCategories: Readonly<Record<RecordCategoryId, RecordCategory>> = {
  [RecordCategoryId.MedicalSummaries]: {
    title: 'Medical summary reports',
    subTitle: 'reports',
    record: 'VisitDetails',
    imagePath: IconAssets.ic_medical_records,
    isHidden: false,
    testId: 'medical-summary',
    headerTitle: 'Medical summary reports',
    paramListType: 'medical',
    downloadFileName: 'medical',
    id: RecordCategoryId.MedicalSummaries,
    recordViewAnalyticsTag: 'Pet_Record_MSR',
    recordDownloadAnalyticTag: 'Pet_Record_MSR_Download',
    downloadIcon: IconAssets.ic_download_icon,
  },
  [RecordCategoryId.VisitSummaries]: {
    title: 'Visit summaries',
    subTitle: 'information',
    record: 'VisitDetails',
    imagePath: IconAssets.ic_medical_records,
    isHidden: false,
    testId: 'visit-summary',
    headerTitle: 'Visit summaries',
    paramListType: 'visitsummary',
    downloadFileName: 'VisitSummary',
    id: RecordCategoryId.VisitSummaries,
    recordViewAnalyticsTag: 'Pet_Record_VisitSummary',
    recordDownloadAnalyticTag: 'Pet_Record_VisitSummary_Download',
    downloadIcon: IconAssets.ic_download_icon,
    viewIcon: IconAssets.ic_view_icon,
  },
  [RecordCategoryId.TherapyReports]: {
    title: 'Exam & outpatient',
    subTitle: 'therapy reports',
    record: 'VisitDetails',
    imagePath: IconAssets.ic_medical_records,
    isHidden: false,
    testId: 'exam-and-outpatient',
    headerTitle: 'Exam & outpatient therapy reports',
    paramListType: 'examandoutpatient',
    downloadFileName: 'OTR',
    id: RecordCategoryId.TherapyReports,
    recordViewAnalyticsTag: 'Pet_Record_OTR',
    recordDownloadAnalyticTag: 'Pet_Record_OTR_Download',
    downloadIcon: IconAssets.ic_download_icon,
  },
  [RecordCategoryId.Invoices]: {
    title: 'Invoices',
    subTitle: 'records',
    record: 'VisitDetails',
    imagePath: IconAssets.ic_invoice_records,
    isHidden: false,
    testId: 'invoice',
    headerTitle: 'Invoices',
    paramListType: 'invoice',
    downloadFileName: 'Invoice',
    id: RecordCategoryId.Invoices,
    recordViewAnalyticsTag: 'Pet_Record_Invoice',
    recordDownloadAnalyticTag: 'Pet_Record_Invoice_Download',
    downloadIcon: IconAssets.ic_download_icon,
  },
  [RecordCategoryId.LabRecords]: {
    title: 'Lab records',
    subTitle: 'records',
    record: 'ModifiedListLabResults',
    imagePath: IconAssets.ic_lab_records,
    isHidden: false,
    testId: 'lab-records',
    headerTitle: 'Lab records',
    paramListType: 'lab',
    downloadFileName: 'LabHistory',
    id: RecordCategoryId.LabRecords,
    recordViewAnalyticsTag: 'Pet_Record_Labs',
    recordDownloadAnalyticTag: 'Pet_Record_Labs_Download',
    downloadIcon: IconAssets.ic_download_icon,
  },
  [RecordCategoryId.Medications]: {
    title: 'Medication history',
    subTitle: 'history',
    record: 'ModifiedMedications',
    imagePath: IconAssets.ic_medication_history,
    isHidden: false,
    testId: 'medication',
    headerTitle: 'Medication\nhistory',
    paramListType: 'medication',
    downloadFileName: 'MedicationHistory',
    id: RecordCategoryId.Medications,
    recordViewAnalyticsTag: 'Pet_Record_Medications',
    recordDownloadAnalyticTag: 'Pet_Record_Medications_Download',
    downloadIcon: IconAssets.ic_download_icon,
  },
  [RecordCategoryId.Vaccines]: {
    title: 'Vaccine history',
    subTitle: 'history',
    record: 'ModifiedVaccines',
    imagePath: IconAssets.ic_vaccine_history,
    isHidden: false,
    testId: 'vaccine',
    headerTitle: 'Vaccine history',
    paramListType: 'vaccine',
    downloadFileName: 'VaccineHistory',
    id: RecordCategoryId.Vaccines,
    recordViewAnalyticsTag: 'Pet_Record_Vaccines',
    recordDownloadAnalyticTag: 'Pet_Record_Vaccines_Download',
    downloadIcon: IconAssets.ic_download_icon,
  },
  [RecordCategoryId.BoarderAndGroomer]: {
    title: 'Boarder & groomer health info',
    subTitle: 'records',
    record: 'ModifiedBoarderGrommers',
    imagePath: IconAssets.ic_boarder_groomer_records,
    isHidden: false,
    testId: 'boarder-and-groomer',
    headerTitle: 'Boarder & groomer health info',
    paramListType: 'Boarder',
    downloadFileName: 'Boarder&Groomer',
    id: RecordCategoryId.BoarderAndGroomer,
    recordViewAnalyticsTag: 'Pet_Record_BoarderGroomer',
    recordDownloadAnalyticTag: 'Pet_Record_BoarderGroomer_Download',
    downloadIcon: IconAssets.ic_download_icon,
  },
  [RecordCategoryId.VisitHistory]: {
    title: 'Visit history',
    subTitle: 'information',
    record: 'VisitDetails',
    imagePath: IconAssets.ic_medical_records,
    isHidden: false,
    testId: 'visit-history',
    headerTitle: 'Visit history',
    paramListType: 'visithistory',
    downloadFileName: 'VisitHistory',
    id: RecordCategoryId.VisitHistory,
    recordViewAnalyticsTag: 'Pet_Record_VisitHistory',
    recordDownloadAnalyticTag: 'Pet_Record_VisitHistory_Download',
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

/** What the page says that narrows the category; without one it speaks of medical summaries. */
export const recordFilterTitle = (id: RecordCategoryId | undefined) =>
  id ? filterTitles[id] : recordConstants.FILTER_BY_SUMMARY;
