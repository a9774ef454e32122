import type { RecordCategoryId } from '@/foundation/tables/recordCategories';
import type { HospitalRecord } from '../hospitals/types';

/** One line of preventive care. */
export interface DueItem {
  Name: string;
  Category?: string;
  Status?: string;
  StatusColor?: string;
  ReceivedDate?: string | null;
  DueDate?: string | null;
  IsDoNotGive?: boolean;
}

export interface CareModule {
  /** From 1 up; 0 drops the module. */
  ModuleId?: number;
  Status?: string;
  /** "red", "orange", "yellow", "green" or "gray". */
  StatusColor?: string;
  DueDate?: string | null;
  DueDates?: DueItem[] | null;
  OverDueCount?: number;

  /** Its own name, added by the app. */
  KeyValue?: CareArea;
}

export type CareArea = Exclude<keyof PreventiveCareModule, 'IsVwp'>;

export interface PreventiveCareModule {
  IsVwp?: boolean;
  ComprehensiveExams?: CareModule;
  PreventivecareCheckup?: CareModule;
  Vaccinations?: CareModule & { GroupedList?: Record<string, Partial<DueItem>[]> };
  Dental?: CareModule;
  ParasiteControl?: CareModule;
  WeightBodyCondition?: CareModule & {
    /** 0 to 9. */
    Score?: number;
    /** Oldest first. */
    DataPoints?: WeightReading[];
  };
}

export interface WeightReading {
  /** "MM/DD/YYYY". */
  RecordedDate: string;
  /** In pounds. */
  Weight: number | string;
}

export interface PreventiveCare {
  Name?: string;
  IsExotic?: boolean;
  PreventiveCareModule?: PreventiveCareModule;
}

/** A highlight card's place. */
export interface HighlightOrderEntry {
  title: CareArea;
  /** The area's `ModuleId`. */
  sortOrder: number;
  /** 1 is overdue, 4 has nothing to tell. */
  priority: number;
}

export interface WellnessAgreement {
  AgreementNumber?: string | number | null;
  /** 2 is still to be paid. */
  WellnessPlanObligations?: { StatusCode: number; DueDate: string }[] | null;
  LastPaymentDate?: string | null;
  LastPaymentAmount?: string | number | null;
  PreferredPaymentDay?: string | number | null;
}

export interface RenewalInfo {
  AgreementNumber?: string | number | null;
  RenewalDate?: string | null;
  IsAutoRenew?: boolean;
  EnPDFLink?: string | null;
  EsPDFLink?: string | null;
}

/** The wellness plan's money side. Without a plan all texts are empty. */
export interface PaymentDetails {
  renewal_date: string;
  renewal_status: boolean | '';
  next_payment: string;
  last_payment: string;
  /** Such as "$12.50". */
  amount_of_last_payment: string;
  preferred_payment_day: string | number;
  /** Missing when the services don't say. */
  auto_renewal?: boolean;
  /** Paths of the terms under the web root. */
  EnPDFLink: string;
  EsPDFLink: string;
}

/** What a boarder or groomer wants to see. Dates "MMM D, YYYY", "Never", "No data" or "N/A". */
export interface BoarderRecord {
  PatientName?: string;
  VaccineList?: BoarderItem[];
  TreatmentList?: (BoarderItem & { Medication?: string })[];
  TestList?: { LabTest: string; Evaluation?: string; LabRange?: string; Date?: string }[];
}

export interface BoarderItem {
  Description: string | null;
  DateGiven?: string;
  DateDue?: string;
  IsDoNotGive?: boolean;
}

export interface VisitDetail {
  /** "MMMM D, YYYY". */
  TransactionTime?: string;
  HospitalName?: string;
  ClientFriendlyAppointmentReason?: string;
  /** 1 pending, 2 ready, 3, 4 and 10 may be requested. */
  Status?: number;
  InvoiceId?: string;
  EncouterId?: string;
  RequestReportID?: string | number | null;
  HospitalNumber?: string;
  HospitalID?: number;
}

export interface LabResult {
  LabTest: string;
  /** "MMM DD, YYYY". */
  Date?: string;
  Evaluation?: string | null;
  LabResult?: string | null;
  LabRange?: string | null;
  HospitalName?: string;
  HospitalState?: string;
}

export interface VaccineRecord {
  Description: string;
  DateGiven?: string;
  HospitalName?: string;
  Doctor?: string;
}

export interface MedicationRecord {
  Description: string;
  DateGiven?: string;
  Location?: string;
  Doctor?: string;
  IsDPxeligible?: boolean;
  IsDPxExpiry?: boolean;
  /** "M/D/YYYY h:mm:ss A". */
  DPxExpiryDate?: string | null;
  InvoiceLineItemID?: string | number;
}

/** A pet's record center: each group by date, and flat. */
export interface RecordCenter {
  VisitDetails: VisitDetail[];
  ListLabResults: Record<string, LabResult[]>;
  LabResults: LabResult[];
  Vaccines: Record<string, VaccineRecord[]>;
  VaccinesList: VaccineRecord[];
  Medications: Record<string, MedicationRecord[]>;
  MedicationsList: MedicationRecord[];
}

export interface DateGroup<Item> {
  date: string;
  value: Item[];
}

/** The record center as the app keeps it. A list that the reply lacked stays missing. */
export interface PetRecordCenter extends Partial<RecordCenter> {
  /** Dates "MMM D, YYYY". */
  ModifiedListLabResults?: DateGroup<LabResult>[];
  ModifiedVaccines?: DateGroup<VaccineRecord>[];
  ModifiedMedications?: DateGroup<MedicationRecord>[];
  /** One element: the record, or null while there is none. */
  ModifiedBoarderGrommers: (BoarderRecord | null)[];
}

/** One transaction of a vaccine, medication, test or parasite treatment. */
export interface HistoryTransaction {
  TransactionTime?: string;
  DateGiven?: string;
  DateDue?: string;
  /** "Current", "DueSoon" or "PastDue". */
  Status?: string;
  HospitalName?: string;
  Doctor?: string;
  Description?: string;
  IsDPxeligible?: boolean;
  DPxExpiryDate?: string | null;
  InvoiceLineItemID?: string | number;
  Evaluation?: string | null;
  LabResult?: string | null;
  LabRange?: string | null;
}

export interface HistoryYear {
  Year: number | string | null;
  Transactions: HistoryTransaction[] | null;
}

export type HistoryType = 'Vaccines' | 'Parasites' | 'Medications' | 'LabResults';

/** All that was ever given or tested under one name. */
export interface PetHistory {
  data: HistoryYear[];
  description: string;
  type: HistoryType;
}

/** One line of an invoice, in dollars. */
export interface InvoiceLine {
  Description: string | null;
  /** Without a wellness plan. */
  RegularFee?: number | null;
  YourFee?: number | null;
  /** Anything but 0 marks the line as taxable. */
  TaxAmount: number;
}

/** A past visit with its invoice. The totals are texts, such as "$0.00". */
export interface VisitSummary {
  InvoiceId: string;
  EncounterId?: string;
  /** "MMMM D, YYYY". */
  VisitDate?: string;
  VisitTime?: string | null;
  DoctorName?: string | null;
  AppointmentTypeText?: string | null;
  AppointmentReasonText?: string | null;
  Location?: HospitalRecord | null;
  LabList?: LabResult[] | null;
  MedicationInvoiceList?: { Description: string; IsDPxeligible?: boolean }[] | null;
  VaccineList?: { Description: string }[] | null;
  InvoiceLineItems?: InvoiceLine[] | null;
  IsVwpInvoice?: boolean;
  IsMultiplePatientInvoice?: boolean;
  InvoiceTotalRegularFeeAmount?: string | null;
  InvoiceTotalYourFeeAmount?: string | null;
  InvoiceTotalTaxAmount?: string | null;
  InvoiceTotalAmount?: string | null;
  InvoiceTotalSaved?: string | null;
}

/** The papers of a visit; absolute addresses. */
export interface PaperLiteDocument {
  HasMedical?: boolean;
  MedicalUrl?: string | null;
  HasFinancial?: boolean;
  FinancialUrl?: string | null;
}

export interface FilterOption {
  id: number;
  label: string;
  /** How many records carry the label. A text is shown even when it is "0". */
  info: number | string;
}

/** One group of choices that narrows a record list. */
export interface RecordFilterFacet {
  /** A search offers its options with a search box. */
  fieldType: 'checkbox' | 'search';
  /** The member of a record that is compared. */
  key: FilterKey;
  options: FilterOption[];
  selected: FilterOption[];
  accordianTitle: string;
}

export type FilterKey =
  | 'TransactionTime'
  | 'HospitalName'
  | 'ClientFriendlyAppointmentReason'
  | 'Status'
  | 'LabTest'
  | 'Evaluation'
  | 'Date'
  | 'Description'
  | 'DateGiven'
  | 'Location'
  | 'Type';

/** The facets of each category; null where there is nothing to filter. */
export type RecordFilters = Record<RecordCategoryId, RecordFilterFacet[] | null>;

/** Of a medical summary report: 1 English, 2 Spanish. */
export type ReportLanguage = 1 | 2;
