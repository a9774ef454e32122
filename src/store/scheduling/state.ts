import { nanoid } from '@reduxjs/toolkit';
import { formatDate } from '@/foundation/rules/dates';
import type { RouteName } from '@/navigation/routes';
import type {
  PrecheckinQuestion,
  PrecheckinQuestions,
  SummaryAnswer,
} from '../appointments/checkinTypes';
import type {
  AppointmentYear,
  SvxAppointment,
  UpcomingAppointment,
  VisitManagementStatus,
} from '../appointments/types';
import type { PetItem } from '../home/types';
import type { DaySlots, HospitalRecord, Position, SelectedSlot } from '../hospitals/types';
import type {
  BreedRecord,
  CalendarAppointment,
  ContactInfo,
  GuestPet,
  GuestSpecies,
  OptinInfo,
  SelectedReason,
  SpeciesRecord,
  VisitReason,
  VisitTypeRecord,
} from './types';

/** The pet, the hospital or the visit of a page. */
export type PageSubject =
  { petId: string } | { hospital: HospitalRecord } | { appointment: UpcomingAppointment };

/** What one booking remembers. The next one begins without any of it. */
export interface BookingState {
  /** Tells a booking that was sent from the one that is open by now. */
  BOOKING_ID: string;
  /** The client's pet that is being scheduled; a guest has none. */
  PetItem: PetItem | null;
  CONTACT_INFO: ContactInfo;
  optinInfo: OptinInfo;
  /** Goes back to the service with the code that a guest types. */
  securityCode: string;
  /** The guest's code was accepted. */
  OTP_VALIDATION_STATUS: boolean;
  ABOUT_PET: { SPECIES: GuestSpecies; MORE: GuestPet };
  VISIT_TYPE: VisitTypeRecord;
  /** 3 illness, 4 injury. */
  SELECTED_APPT_TYPE: number[];
  IsCompExamSelected: boolean;
  HEALTH_CERTIFICATE_CHECKED: boolean;
  /** Where hospitals are searched: `CURRENT_LOCATION` at the booking's start, until the user picks a place. */
  VISIT_PLACE: Position | null;
  /** Where the visit takes place: first the hospital that the booking began at, then that of the chosen time. */
  VISIT_HOSPITAL: HospitalRecord | null;
  /** "YYYY-MM-DD"; so are all days here. */
  SELECTED_APPOINTMENT_DATE: string;
  SELECTED_SLOT: SelectedSlot;
  /** When the chosen time was loaded with the others, "YYYY-MM-DD HH:mm:ss". */
  slotsCheckInTime: string;
  isTimeSlotAM: 'Yes' | 'No';
  /** The wizard moves an appointment instead of booking a new one. */
  isReschedule: boolean;
  /** The appointment that is being moved. */
  AppointmentId: string;
  /** The appointment as it was before the move: its remarks go back to the service. */
  MOVED_APPOINTMENT: Partial<UpcomingAppointment>;
  /** Where the moved appointment stands in the device's calendar. */
  CalendarAppoinmentData: CalendarAppointment | null;
  /** Where the wizard returns to; `leaveTo` goes there. */
  SCREEN_ON_CLOSE: RouteName;
  /** What that page is about. */
  PARAMS_ON_CLOSE: PageSubject | undefined;
  SCREEN_FOR_ADD_NEW_PET_DONE: RouteName;
  SCREEN_FOR_ADD_NEW_PET_CLOSE: RouteName;
}

/** The booking under way, the client's appointments, the check-in and a guest's code. */
export interface ScheduleState extends BookingState {
  /** What the hospital's page shows. No booking depends on it: a push message may open another one. */
  SELECTED_HOSPITAL: HospitalRecord | null;
  BREEDS: BreedRecord[];
  /** Dogs and cats; guests choose among these. */
  SPECIES: SpeciesRecord[];
  VISIT_TYPES: VisitTypeRecord[];
  /** The days of the selected hospital. */
  SLOTS: { filter: { startDate: null; endDate: null }; data: DaySlots[] };
  /** The client's preferred hospital, else the one visited last. */
  FAV_HOSPITAL: HospitalRecord | null;
  NEAREST_HOSPITALS: HospitalRecord[];
  /** A list of hospitals has been stored, empty or not. */
  IS_NEAREST_HOSPITALS_LOADED: boolean;
  /** The selected hospital's first day with a free time. */
  NEXT_AVAILABILITY_DATE: string;
  /** All slots that were asked for have arrived. */
  IS_FETCHED_SIXTY_DAYS: boolean;
  /** The selected day of the selected hospital, or nothing. */
  SLOTS_AVAILABILITY_SELECTED_DATE: { data: DaySlots[] };
  /** Where the hospital finder searches: the device's position or a place that the user picked. */
  CURRENT_LOCATION: Position | null;
  REASONS: {
    /** Belongs to the booking, too. */
    SELECTED_REASON: SelectedReason | null;
    REASONS_LIST: VisitReason[];
    /** Those of the chosen visit type. */
    FILTERED_REASONS_LIST: VisitReason[];
  };
  /** A hospital search is running. */
  isLoading: boolean;
  /** The search's next page is on its way. */
  viewMoreLoading: boolean;
  /** The client's visits to come. Null until the list is loaded, also after it was cleared. */
  APPOINTMENTS: UpcomingAppointment[] | null;
  /** The client's visits to come, in the form that the check-in needs. */
  NewAppointments: SvxAppointment[] | null;
  ExpandedAppointmentId: string;
  PrecheckinQuestion: Partial<PrecheckinQuestions>;
  /** The pet that those questions are about. */
  PrecheckinPatientID: string | undefined;
  /** The appointment that was opened. */
  Appointment: Partial<UpcomingAppointment>;
  Summary: PrecheckinQuestion<SummaryAnswer>[];
  getManagementVisit: VisitManagementStatus | null;
  updateManagementVisit: { result?: unknown };
  slotsUpdated: boolean;
  APPOINTMENT_HISTORY: AppointmentYear[];
}

/** No slot is chosen. */
export const EMPTY_SLOT: SelectedSlot = {
  AppointmentStartTimeUnix: 0,
  AppointmentEndTimeUnix: 0,
  IsDropOff: false,
  IsStandard: false,
  DoctorId: '',
  AppointmentDisplayTime: '',
  HospitalTimezoneOffset: '',
  HospitalTimezoneInfoId: '',
  SchedulerShiftId: '',
  DoctorDisplayName: '',
  DoctorFirstName: '',
  DoctorLastName: '',
  DoctorImageUrl: '',
};

/** A booking of which nothing is known yet. */
export const emptyBooking = (): BookingState => ({
  BOOKING_ID: nanoid(),
  PetItem: null,
  CONTACT_INFO: {
    firstName: '',
    lastName: '',
    phone: '',
    email: '',
    optUpdatesToEmail: false,
    optConsent: false,
  },
  optinInfo: { emailOptin: false, phoneCallOptin: false, smsOptin: false },
  securityCode: '',
  OTP_VALIDATION_STATUS: false,
  ABOUT_PET: {
    SPECIES: {
      Identity: -1,
      SpeciesKey: '',
      Name: '',
      Description: '',
      StartDate: '',
      EndDate: null,
      IsActive: true,
      ProfileImageUrl: null,
      LastVisit: null,
      PatientGuid: null,
    },
    MORE: { name: '', age: '', gender: '', weight: '', isSpayed: '' },
  },
  VISIT_TYPE: {
    AppointmentTypeId: -1,
    Text: '',
    icon: '',
    Key: -1,
    active: true,
    Description: '',
    ShowDescription: false,
    MultipleReasons: false,
    SchedulerReasons: null,
  },
  SELECTED_APPT_TYPE: [],
  IsCompExamSelected: false,
  HEALTH_CERTIFICATE_CHECKED: false,
  VISIT_PLACE: null,
  VISIT_HOSPITAL: null,
  SELECTED_APPOINTMENT_DATE: formatDate(new Date(), 'isoDay'),
  SELECTED_SLOT: EMPTY_SLOT,
  slotsCheckInTime: '',
  isTimeSlotAM: 'No',
  isReschedule: false,
  AppointmentId: '',
  MOVED_APPOINTMENT: {},
  CalendarAppoinmentData: null,
  SCREEN_ON_CLOSE: 'Login',
  PARAMS_ON_CLOSE: undefined,
  SCREEN_FOR_ADD_NEW_PET_DONE: 'Home',
  SCREEN_FOR_ADD_NEW_PET_CLOSE: 'Home',
});

export type ChosenVisit = BookingState & Pick<ScheduleState, 'REASONS'>;

/** What the wizard has put together, without the lists that it was chosen from. */
export function chosenVisit(state: ScheduleState): ChosenVisit {
  const names = Object.keys(emptyBooking()) as (keyof BookingState)[];
  const booking = Object.fromEntries(names.map((name) => [name, state[name]]));
  return { ...(booking as unknown as BookingState), REASONS: state.REASONS };
}

/** A fresh state, whose days are today's. */
export const initialState = (): ScheduleState => ({
  ...emptyBooking(),
  SELECTED_HOSPITAL: null,
  BREEDS: [],
  SPECIES: [],
  VISIT_TYPES: [],
  SLOTS: { filter: { startDate: null, endDate: null }, data: [] },
  FAV_HOSPITAL: null,
  NEAREST_HOSPITALS: [],
  IS_NEAREST_HOSPITALS_LOADED: false,
  NEXT_AVAILABILITY_DATE: formatDate(new Date(), 'isoDay'),
  IS_FETCHED_SIXTY_DAYS: false,
  SLOTS_AVAILABILITY_SELECTED_DATE: { data: [] },
  CURRENT_LOCATION: null,
  REASONS: { SELECTED_REASON: null, REASONS_LIST: [], FILTERED_REASONS_LIST: [] },
  isLoading: false,
  viewMoreLoading: false,
  APPOINTMENTS: null,
  NewAppointments: null,
  ExpandedAppointmentId: '',
  PrecheckinQuestion: [],
  PrecheckinPatientID: undefined,
  Appointment: {},
  Summary: [],
  getManagementVisit: {},
  updateManagementVisit: {},
  slotsUpdated: false,
  APPOINTMENT_HISTORY: [],
});

/** For workers: `yield* select(schedule)`. */
export const schedule = (state: { SCHEDULE_REDUCER: ScheduleState }) => state.SCHEDULE_REDUCER;
