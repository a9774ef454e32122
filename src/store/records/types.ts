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
}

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
    /** Oldest first; dates "MM/DD/YYYY". */
    DataPoints?: { RecordedDate: string; Weight: number | string }[];
  };
}

export interface PreventiveCare {
  Name?: string;
  IsExotic?: boolean;
  PreventiveCareModule?: PreventiveCareModule;
}

/** What a boarder or groomer wants to see. Dates "MMM D, YYYY", "Never", "No data" or "N/A". */
export interface BoarderRecord {
  PatientName?: string;
  VaccineList?: BoarderItem[];
  TreatmentList?: (BoarderItem & { Medication?: string })[];
  TestList?: { LabTest: string; Evaluation?: string; LabRange?: string; Date?: string }[];
}

export interface BoarderItem {
  Description: string;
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
  Year: number | string;
  Transactions: HistoryTransaction[];
}

export interface InvoiceLine {
  Description: string;
  RegularFee?: string;
  YourFee?: string;
  TaxAmount?: string;
}

/** A past visit with its invoice. Money is text, such as "$0.00". */
export interface VisitSummary {
  InvoiceId: string;
  EncounterId?: string;
  /** "MMMM D, YYYY". */
  VisitDate?: string;
  VisitTime?: string;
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
  InvoiceTotalRegularFeeAmount?: string;
  InvoiceTotalYourFeeAmount?: string;
  InvoiceTotalTaxAmount?: string;
  InvoiceTotalAmount?: string;
  InvoiceTotalSaved?: string;
}
