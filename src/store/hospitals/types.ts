import type { ServerDate } from '@/foundation/rules/dates';

export type Weekday =
  'Monday' | 'Tuesday' | 'Wednesday' | 'Thursday' | 'Friday' | 'Saturday' | 'Sunday';

/** Opening hours; their UTC clock is the hospital's local time. Equal hours mean closed. */
type OpeningHours = { [hour in `${Weekday}${'Open' | 'Close'}Hour`]?: ServerDate | null };

export interface HospitalRecord extends OpeningHours {
  HospitalId: number;
  HospitalName?: string;
  HospitalNumber?: string;
  StreetAddress1?: string;
  City?: string;
  State?: string;
  Zip?: string;
  /** Ten digits. */
  PhoneNumber?: string | null;
  GoogleMapUrl?: string | null;
  Distance?: number | null;
  DistanceFromDeviceLocation?: number | null;
  /** Miles as text, without unit. */
  FormattedDistance?: string | null;
  /** "Mobile", "Houndley" or another text. */
  HospitalType?: string | null;
  IsExpressClinic?: boolean;
  IsSchedulingDisabled?: boolean;
  IsMeridorHospital?: boolean;
  /** Hours from UTC. */
  TimezoneOffset?: number;
  GrandOpening?: boolean;
  NewLocation?: boolean;
  Closing?: boolean;
  ClosedTemporarily?: boolean;
  EventStartDate?: ServerDate | null;
  EventEndDate?: ServerDate | null;

  // Added by the app.
  /** The client's own choice. */
  IsPreferred?: boolean;
  /** The card shows a picture of the hospital's type. */
  ImageSource?: boolean;
  /** An opening, a move or a closing; empty when there is nothing to tell. */
  StatusText?: string;
  StatusImg?: 'ic_star' | 'ic_warning_fill' | 'ic_warning_outline';

  // Added by the app while a visit is being booked.
  /** When its times were asked for, "YYYY-MM-DD HH:mm:ss". */
  SlotsLoadedAt?: string;
  /** The selected day first, the others behind it by date. */
  TimeSlotsForHospital?: DaySlots[];
  /** The selected day alone, when it has a free time. */
  SortedSlots?: DaySlots[];
  /** "YYYY-MM-DD": the selected day, or the next one that has a free time. */
  NextAvailableDate?: string;
  IsNextSlotAvailable?: boolean;
  FetchTwoMonthData?: boolean;
  isSlotLoading?: boolean;
}

/** An open span of one doctor, in the hospital's wall-clock time. */
export interface OpenSpan {
  StartTimeISO: string;
  EndTimeISO: string;
  /** Such as "-08:00". */
  HospitalTimezoneOffset?: string;
  HospitalTimezoneInfoId?: string | number;
  SchedulerShiftId?: string | number;
  IsDropOff?: boolean;
  CanScheduleDentalsOnly?: boolean;
}

interface Doctor {
  DoctorId: string | number;
  DoctorFirstName?: string | null;
  /** None stands for "the next available vet". */
  DoctorDisplayName?: string | null;
  /** Path under the web root. */
  ImageUrl?: string | null;
}

/** What the slot service knows of one doctor. */
export interface DoctorAvailability extends Doctor {
  AppointmentSlots: OpenSpan[];
}

/** One bookable time. Its epoch values are the hospital's wall clock read in the device's zone. */
export interface AppointmentSlot {
  AppointmentStartTimeUnix: number;
  AppointmentEndTimeUnix: number;
  AppointmentDisplayTime: string;
  HospitalTimezoneOffset?: string;
  HospitalTimezoneInfoId?: string | number;
  SchedulerShiftId?: string | number;
  IsDropOff?: boolean;
  IsStandard: boolean;
}

export interface DoctorSlots extends Doctor {
  DoctorLastName?: string | null;
  AppointmentSlots: AppointmentSlot[];
}

/** The times of one display time, across doctors. */
export interface SlotGroup {
  slotTime: string;
  appointments: (AppointmentSlot & { Doctor: Omit<DoctorSlots, 'AppointmentSlots'> })[];
  slotUnix: number;
}

/** One day of one hospital. */
export interface DaySlots {
  /** "YYYY-MM-DD". */
  date: string;
  doctorSlots: DoctorSlots[];
  slots?: SlotGroup[];
}

/** The chosen time with its doctor. */
export interface SelectedSlot extends AppointmentSlot {
  DoctorId: string | number;
  DoctorDisplayName?: string | null;
  DoctorFirstName?: string | null;
  DoctorLastName?: string | null;
  DoctorImageUrl?: string | null;
}

export interface Position {
  Latitude: number;
  Longitude: number;
}
