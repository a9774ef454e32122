import type { ServerDate } from '@/foundation/rules/dates';
import type { HospitalRecord } from '../hospitals/types';

/** 1, 4, 13 and 15 may be confirmed; 2 is confirmed; 5 is fixed. */
export type AppointmentStatusCode = number;

interface Appointment {
  AppointmentId: string;
  /** The hospital's wall clock, without zone. */
  AppointmentTime?: string;
  /** "Thursday, March 4, 2027". */
  AppointmentDateFormatedString?: string | null;
  /** "9:00 AM". */
  AppointmentTimeFormatedString?: string;
  AppointmentStatusCode?: AppointmentStatusCode;
  ParentReason?: string | null;
  /** 2 is a virtual visit. */
  VisitModeID?: number | null;
  IsDropOff?: boolean;
  PatientName?: string | null;
  HospitalShortName?: string | null;
  ClientComments?: string | null;
}

export interface UpcomingAppointment extends Appointment {
  AppointmentTimeUtc?: ServerDate;
  AppointmentStartTime?: string;
  AppointmentReasonId?: number;
  AppointmentTypeId?: number;
  AppointmentType?: string | null;
  ReasonDescription?: string | null;
  ClientLink?: string | null;
  Patient?: { PatientId: string } | null;
  Hospital?: HospitalRecord | null;
  SchedulerRole?: string | null;
  DoctorFirstName?: string | null;
  DoctorLastName?: string | null;

  // Added by the app.
  IsMeridorHospital?: boolean;
  doctorDisplayName?: string;

  // From the appointment's details; undefined while they have never come.
  /** The texts of the reasons, joined by ",". */
  Reasons?: string | null;
  /** Neither a dog nor a cat. */
  IsExoticPet?: boolean;
  /** "DR", "CD", "RD" or "NR". */
  TeamMemberType?: string | null;
  FurtherDescription?: string | null;
  Comments?: string | null;
  Email?: string | null;
  PatientSpeciesId?: number | string | null;
}

/** What the service tells about one appointment only. */
export interface AppointmentDetails {
  AppointmentId: string;
  /** As booked: the client's words and the reasons in one text. */
  ClientComments?: string | null;
  TeamMemberFirstName?: string | null;
  TeamMemberLastName?: string | null;
  TeamMemberType?: string | null;
  FurtherDescription?: string | null;
  Comments?: string | null;
  Email?: string | null;
  PatientSpeciesId?: number | string | null;
}

export interface PastAppointment extends Appointment {
  PatientId?: string;
  PetImageUrl?: string | null;
  AppointmentReasonText?: string | null;
  InvoiceId?: string | null;
}

export interface AppointmentYear {
  Year: number | string | null;
  Appointments: PastAppointment[];
}

/** An appointment as the second appointment service writes it. */
export interface SvxAppointment {
  appointmentID: string;
  hospitalID?: number;
  appointmentTime?: string;
  appointmentTimeUTC?: string;
  appointmentTypeDescription?: string;
  hospitalPhoneNumber?: string | null;
  clientComments?: string | null;
  pet?: { name: string; patientID: string; species?: { speciesID: number } } | null;

  // Added by the app.
  isExoticPet?: boolean;
  /** Milliseconds. */
  appointmentStartTime?: string;
  appointmentDisplayTime?: string;
  reasons?: string;
}

/** Where the pet is during a visit: 1 getting care, 2 ready for pick-up, 4 closed. */
export interface VisitManagementStatus {
  visualManagementStatusCode?: number;
  petName?: string;
  hospitalPhoneNumber?: string | null;
  appointmentID?: string;
  googleMapUrl?: string | null;
}
