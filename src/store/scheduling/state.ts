import { formatDate } from '@/foundation/rules/dates';
import type { RouteName } from '@/navigation';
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

/** The booking under way, the client's appointments, the check-in and a guest's code. */
export interface ScheduleState {
  /** The client's pet that is being scheduled; a guest has none. */
  PetItem: PetItem | null;
  BREEDS: BreedRecord[];
  /** Dogs and cats; guests choose among these. */
  SPECIES: SpeciesRecord[];
  VISIT_TYPES: VisitTypeRecord[];
  CONTACT_INFO: ContactInfo;
  ABOUT_PET: { SPECIES: GuestSpecies; MORE: GuestPet };
  /** The days of the selected hospital. */
  SLOTS: { filter: { startDate: null; endDate: null }; data: DaySlots[] };
  /** The client's preferred hospital, else the one visited last. */
  FAV_HOSPITAL: HospitalRecord | null;
  VISIT_TYPE: VisitTypeRecord;
  NEAREST_HOSPITALS: HospitalRecord[];
  /** A list of hospitals has been stored, empty or not. */
  IS_NEAREST_HOSPITALS_LOADED: boolean;
  HEALTH_CERTIFICATE_CHECKED: boolean;
  /** "YYYY-MM-DD"; so are all days here. */
  SELECTED_APPOINTMENT_DATE: string;
  /** The selected hospital's first day with a free time. */
  NEXT_AVAILABILITY_DATE: string;
  /** All slots that were asked for have arrived. */
  IS_FETCHED_SIXTY_DAYS: boolean;
  /** The selected day of the selected hospital, or nothing. */
  SLOTS_AVAILABILITY_SELECTED_DATE: { data: DaySlots[] };
  SELECTED_SLOT: SelectedSlot;
  SELECTED_HOSPITAL: HospitalRecord | null;
  /** Where hospitals are searched: the device's position or a place that the user picked. */
  CURRENT_LOCATION: Position | null;
  REASONS: {
    SELECTED_REASON: SelectedReason | null;
    REASONS_LIST: VisitReason[];
    /** Those of the chosen visit type. */
    FILTERED_REASONS_LIST: VisitReason[];
  };
  /** Where the wizard returns to; `leaveWizard` goes there. */
  SCREEN_ON_CLOSE: RouteName;
  SCREEN_FOR_ADD_NEW_PET_DONE: RouteName;
  SCREEN_FOR_ADD_NEW_PET_CLOSE: RouteName;
  /** When the reviewed slots were loaded, "YYYY-MM-DD HH:mm:ss". */
  slotsCheckInTime: string;
  isTimeSlotAM: 'Yes' | 'No';
  /** A hospital search is running. */
  isLoading: boolean;
  /** The search's next page is on its way. */
  viewMoreLoading: boolean;
  /** The wizard moves an appointment instead of booking a new one. */
  isReschedule: boolean;
  /** Null after it was cleared, until the next load. */
  APPOINTMENTS: UpcomingAppointment[] | null;
  /** The same as the check-in needs them. */
  NewAppointments: SvxAppointment[] | null;
  /** The appointment that was opened or is being moved. */
  AppointmentId: string;
  /** The appointment just booked, which the confirmation can cancel. */
  cancelAppointment: string;
  /** A guest's booking starts with the hospital that is already chosen. */
  SkipLocation: boolean;
  CalendarAppoinmentData: CalendarAppointment | null;
  ExpandedAppointmentId: string;
  PrecheckinQuestion: Partial<PrecheckinQuestions>;
  /** The appointment that was opened, or the one just booked. */
  Appointment: Partial<UpcomingAppointment>;
  Summary: PrecheckinQuestion<SummaryAnswer>[];
  getManagementVisit: VisitManagementStatus;
  updateManagementVisit: { result?: unknown };
  /** Goes back to the service with the code that a guest types. */
  securityCode: string;
  slotsUpdated: boolean;
  APPOINTMENT_HISTORY: AppointmentYear[];
  optinInfo: OptinInfo;
  /** 3 illness, 4 injury. */
  SELECTED_APPT_TYPE: number[];
  IsCompExamSelected: boolean;
  /** The guest's code was accepted. */
  OTP_VALIDATION_STATUS: boolean;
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

/** A fresh state, whose days are today's. */
export function initialState(): ScheduleState {
  const today = formatDate(new Date(), 'isoDay');
  return {
    PetItem: null,
    BREEDS: [],
    SPECIES: [],
    VISIT_TYPES: [],
    CONTACT_INFO: {
      firstName: '',
      lastName: '',
      phone: '',
      email: '',
      optUpdatesToEmail: false,
      optConsent: false,
    },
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
    SLOTS: { filter: { startDate: null, endDate: null }, data: [] },
    FAV_HOSPITAL: null,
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
    NEAREST_HOSPITALS: [],
    IS_NEAREST_HOSPITALS_LOADED: false,
    HEALTH_CERTIFICATE_CHECKED: false,
    SELECTED_APPOINTMENT_DATE: today,
    NEXT_AVAILABILITY_DATE: today,
    IS_FETCHED_SIXTY_DAYS: false,
    SLOTS_AVAILABILITY_SELECTED_DATE: { data: [] },
    SELECTED_SLOT: EMPTY_SLOT,
    SELECTED_HOSPITAL: null,
    CURRENT_LOCATION: null,
    REASONS: { SELECTED_REASON: null, REASONS_LIST: [], FILTERED_REASONS_LIST: [] },
    SCREEN_ON_CLOSE: 'Login',
    SCREEN_FOR_ADD_NEW_PET_DONE: 'Home',
    SCREEN_FOR_ADD_NEW_PET_CLOSE: 'Home',
    slotsCheckInTime: '',
    isTimeSlotAM: 'No',
    isLoading: false,
    viewMoreLoading: false,
    isReschedule: false,
    APPOINTMENTS: [],
    NewAppointments: null,
    AppointmentId: '',
    cancelAppointment: '',
    SkipLocation: false,
    CalendarAppoinmentData: null,
    ExpandedAppointmentId: '',
    PrecheckinQuestion: [],
    Appointment: {},
    Summary: [],
    getManagementVisit: {},
    updateManagementVisit: {},
    securityCode: '',
    slotsUpdated: false,
    APPOINTMENT_HISTORY: [],
    optinInfo: { emailOptin: false, phoneCallOptin: false, smsOptin: false },
    SELECTED_APPT_TYPE: [],
    IsCompExamSelected: false,
    OTP_VALIDATION_STATUS: false,
  };
}

/** For workers: `yield* select(schedule)`. */
export const schedule = (state: { SCHEDULE_REDUCER: ScheduleState }) => state.SCHEDULE_REDUCER;
