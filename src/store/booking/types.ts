import type { UpcomingAppointment } from '../appointments/types';
import type { BookingState, ScheduleState } from '../scheduling/state';
import type { VisitReason, VisitTypeRecord } from '../scheduling/types';

type BookedReason = Pick<VisitReason, 'PetTypeKey' | 'TypeKey' | 'Text' | 'active'> & {
  ApptTypeId: string;
  Value: string;
  /** Minutes. */
  Duration: number;
};

export interface BookedAppointment {
  SchedulerShiftId?: string | number;
  OwningHospitalId?: number;
  TeamMemberId?: string | number;
  AppointmentServicetype: number;
  AppintmentEncounterType: number;
  AppointmentReasonId?: string;
  AppointmentReasonObject?: BookedReason;
  AppointmentTypeObject: Pick<VisitTypeRecord, 'Text' | 'icon' | 'Key' | 'active'>;
  DoctorName?: string;
  AppointmentTypeId: string;
  /** Seconds. */
  AppointmentStartTimeUnix: number;
  AppointmentEndTimeUnix: number;
  HospitalTimezoneOffset?: string;
  HospitalTimezoneInfoId?: string | number;
  IsDropOff?: boolean;
  PatientSpeciesId?: number | string;
  PatientSexCode?: string;
  PatientName?: string;
  ClientComments?: string;
  FurtherDescription?: string | null;
  Comments?: string | null;
  /** Empty for a new appointment. */
  AppointmentId: string;
  AppointmentStartTimeIso: string;
  AppointmentEndTimeIso: string;
  AppointmentPatientID?: string | number | null;
  /** "YYYY-MM-DD". */
  PatientDateOfBirth?: string;
  PatientId?: string;
}

/** The body of a booking. */
export interface MakeAppointmentRequest {
  HospitalId?: number;
  ClientLookUp: boolean;
  ClientFirstName?: string;
  ClientLastName?: string;
  ClientPhone?: string;
  ClientEmail?: string;
  ClientAccountNumber?: string;
  EmailOptIn?: boolean;
  SMSOptIn?: boolean;
  PhoneOptIn?: boolean;
  AppointmentClientID?: string | number | null;
  ClientId?: string;
  DeviceInfo: { FromApp: boolean; DeviceType: string; AppVersion: string };
  Appointments: [BookedAppointment];
}

/** Without `NewAppointments` nothing was booked: somebody else has taken the time. */
export type BookingReply =
  { NewAppointments?: UpcomingAppointment[]; ErrorMessage?: string } | false | null;

/** A booking as it was sent, with the appointment that came back. */
export interface BookedVisit extends BookingState, Pick<ScheduleState, 'Appointment' | 'REASONS'> {
  /** By this id the confirmation can cancel it. */
  cancelAppointment: string;
}

/** A visit that a guest booked on this device, for the warning about a second one. */
export interface GuestBooking {
  /** Pet name and visit type, such as "bella_illness". */
  appointmentType: string;
  appointmentData: MakeAppointmentRequest;
  /** ISO time with offset. */
  appointmentCreatedTime: string;
}
