import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { formatDate } from '@/foundation/rules/dates';
import type { RouteName } from '@/navigation/routes';
import { clientNotes } from '../appointments/clientComments';
import type { UpcomingAppointment } from '../appointments/types';
import { fieldSetter } from '../fieldSetter';
import type { PetItem } from '../home/types';
import type { DaySlots, HospitalRecord, SelectedSlot } from '../hospitals/types';
import { emptyBooking, initialState, type BookingState, type ScheduleState } from './state';
import type { GuestPet, GuestSpecies, SelectedReason, VisitReason } from './types';

const set = fieldSetter<ScheduleState>();

type Fields<Name extends keyof ScheduleState> = PayloadAction<Pick<ScheduleState, Name>>;

/** What became known of one hospital. */
type HospitalChange = Partial<HospitalRecord> & Pick<HospitalRecord, 'HospitalId'>;

export type AppointmentChange = Partial<UpcomingAppointment> &
  Pick<UpcomingAppointment, 'AppointmentId'>;

/** What is known of a booking from the start. */
export type BookingStart = Partial<
  BookingState & Pick<ScheduleState['REASONS'], 'SELECTED_REASON'>
>;

function begin(state: ScheduleState, { SELECTED_REASON = null, ...facts }: BookingStart) {
  Object.assign(state, emptyBooking(), { VISIT_PLACE: state.CURRENT_LOCATION }, facts);
  state.REASONS.SELECTED_REASON = SELECTED_REASON;
}

/** A visit that is being moved takes all notes along. Those for the vet stay if the client has changed them since. */
function updateMoved(
  { MOVED_APPOINTMENT: moved, REASONS }: ScheduleState,
  change: AppointmentChange,
) {
  const { SELECTED_REASON: reason } = REASONS;
  const isUntouched = clientNotes({ ClientComments: reason?.notes }) === clientNotes(moved);
  if (reason && isUntouched) reason.notes = clientNotes(change);
  Object.assign(moved, change);
}

/** What a new booking leaves as it is; a check-in may be under way in another tab. */
const apartFromBooking = ({
  APPOINTMENTS,
  PrecheckinQuestion,
  PrecheckinPatientID,
  Summary,
}: ScheduleState) => ({
  APPOINTMENTS,
  PrecheckinQuestion,
  PrecheckinPatientID,
  Summary,
});

export const scheduleSlice = createSlice({
  name: 'SCHEDULE_REDUCER',
  initialState,
  reducers: {
    setContactInfo: set('CONTACT_INFO'),
    setOTPValidationStatus: set('OTP_VALIDATION_STATUS'),
    setOptinInfo: set('optinInfo'),
    setCurrentLocation: set('CURRENT_LOCATION'),
    setHealthCertificateChecked: set('HEALTH_CERTIFICATE_CHECKED'),
    setAppointmentHistory: set('APPOINTMENT_HISTORY'),
    setSelectedHospitals: set('SELECTED_HOSPITAL'),
    setVisitHospital: set('VISIT_HOSPITAL'),
    setVisitPlace: set('VISIT_PLACE'),
    setFavHospitals: set('FAV_HOSPITAL'),
    setSelectedSlot: set('SELECTED_SLOT'),
    setSelectedAppointmentDate: set('SELECTED_APPOINTMENT_DATE'),
    setNextAvailabilityDate: set('NEXT_AVAILABILITY_DATE'),
    setFetchTwoMonthData: set('IS_FETCHED_SIXTY_DAYS'),
    setIsLoading: set('isLoading'),
    setViewMoreLoading: set('viewMoreLoading'),
    setReschedule: set('isReschedule'),
    setAppointmentId: set('AppointmentId'),
    setExpandedAppointmentId: set('ExpandedAppointmentId'),
    setTimeSlotAM: set('isTimeSlotAM'),
    setSlotsCheckInTime: set('slotsCheckInTime'),
    setVisitType: set('VISIT_TYPE'),
    setSelectedAppointmentType: set('SELECTED_APPT_TYPE'),
    setAppointment: set('Appointment'),
    setSavePrecheckinResponse: set('Appointment'),
    setScreenOnClose: set('SCREEN_ON_CLOSE'),
    setScreenForAddNewPetDone: set('SCREEN_FOR_ADD_NEW_PET_DONE'),
    setScreenForAddNewPetClose: set('SCREEN_FOR_ADD_NEW_PET_CLOSE'),
    setIsCompExamSelected: set('IsCompExamSelected'),
    setPrecheckinQuestion: set('PrecheckinQuestion'),
    setSummary: set('Summary'),
    setGetManagementVisit: set('getManagementVisit'),
    setUpdateManagementVisit: set('updateManagementVisit'),
    setProcessSendOTP: set('securityCode'),

    /** Drops the check-in's questions unless they are about this pet. */
    keepPrecheckinQuestionsOf(state, { payload }: PayloadAction<string | undefined>) {
      if (state.PrecheckinPatientID !== payload) state.PrecheckinQuestion = [];
      state.PrecheckinPatientID = payload;
    },
    setAboutPetSpecies(state, { payload }: PayloadAction<GuestSpecies>) {
      state.ABOUT_PET.SPECIES = payload;
    },
    setAboutPetMore(state, { payload }: PayloadAction<GuestPet>) {
      state.ABOUT_PET.MORE = payload;
    },
    setAppointmentSlots(state, { payload }: PayloadAction<DaySlots[]>) {
      state.SLOTS.data = payload;
    },
    setSlotsFotSelectedDate(state, { payload }: PayloadAction<DaySlots[]>) {
      state.SLOTS_AVAILABILITY_SELECTED_DATE.data = payload;
    },
    setSelectedReasonsForVisit(state, { payload }: PayloadAction<SelectedReason | null>) {
      state.REASONS.SELECTED_REASON = payload;
    },
    setFilteredReasonsForVisit(state, { payload }: PayloadAction<VisitReason[]>) {
      state.REASONS.FILTERED_REASONS_LIST = payload;
    },
    setAllReasonsForVisit(state, { payload }: PayloadAction<VisitReason[]>) {
      state.REASONS.REASONS_LIST = payload;
    },

    setBreedsAndSpecies(state, { payload }: Fields<'BREEDS' | 'SPECIES'>) {
      state.BREEDS = payload.BREEDS;
      state.SPECIES = payload.SPECIES;
    },
    setVisitTypes(state, { payload }: Fields<'VISIT_TYPES'>) {
      state.VISIT_TYPES = payload.VISIT_TYPES;
    },
    /** Begins a new list; searches and slot requests for the old one end with it. */
    setNearestHospitals(state, { payload }: Fields<'NEAREST_HOSPITALS'>) {
      state.NEAREST_HOSPITALS = payload.NEAREST_HOSPITALS;
      state.IS_NEAREST_HOSPITALS_LOADED = true;
      state.isLoading = false;
    },
    /**
     * Nobody waits any more for a booking's hospitals and their free times. What still asks for them ends: it
     * would hold up the booking, and its failure would be told on another page.
     */
    leaveHospitals(state) {
      state.isLoading = false;
    },
    /** Appends the hospitals that the list doesn't hold yet. */
    addNearestHospitals(state, { payload }: PayloadAction<HospitalRecord[]>) {
      const known = new Set(state.NEAREST_HOSPITALS.map(({ HospitalId }) => HospitalId));
      state.NEAREST_HOSPITALS.push(...payload.filter(({ HospitalId }) => !known.has(HospitalId)));
    },
    /** Several searches and slot requests run at once: each changes only its own hospitals. */
    updateHospitals(state, { payload }: PayloadAction<HospitalChange[]>) {
      for (const change of payload) {
        for (const hospital of state.NEAREST_HOSPITALS) {
          if (hospital.HospitalId === change.HospitalId) Object.assign(hospital, change);
        }
      }
    },
    setNewAppointments: set('NewAppointments'),
    setNewAppointmentDetails(
      state,
      { payload }: PayloadAction<{ appointments: UpcomingAppointment[] | null }>,
    ) {
      state.APPOINTMENTS = payload.appointments;
    },
    /**
     * Changes only the given fields: the list may have been loaded anew meanwhile. A visit that is being moved
     * changes, too.
     */
    updateAppointments(state, { payload }: PayloadAction<AppointmentChange[]>) {
      for (const change of payload) {
        const changed = state.APPOINTMENTS?.find(
          ({ AppointmentId }) => AppointmentId === change.AppointmentId,
        );
        if (changed) Object.assign(changed, change);
        if (change.AppointmentId === state.AppointmentId) updateMoved(state, change);
      }
    },
    /** The client has confirmed the appointment. */
    setAppointmentStatus({ APPOINTMENTS }, { payload }: PayloadAction<AppointmentChange>) {
      const changed = APPOINTMENTS?.find((each) => each.AppointmentId === payload.AppointmentId);
      if (changed) Object.assign(changed, payload);
    },
    /** The client has cancelled the appointment, or moved it to another time. */
    dropAppointment(state, { payload: id }: PayloadAction<string>) {
      const others = state.APPOINTMENTS?.filter(({ AppointmentId }) => AppointmentId !== id);
      state.APPOINTMENTS = others ?? null;
    },
    setUpcomingAppointments(
      state,
      { payload }: PayloadAction<{ Appointments: UpcomingAppointment[] }>,
    ) {
      state.APPOINTMENTS = payload.Appointments;
    },
    setPetItem(state, { payload }: PayloadAction<Pick<ScheduleState, 'PetItem'> | undefined>) {
      state.PetItem = payload?.PetItem ?? null;
    },
    itemUpdated(state) {
      state.slotsUpdated = !state.slotsUpdated;
    },

    /** Begins a booking with what is known of it. Nothing of an earlier one stays. */
    startBooking(state, { payload }: PayloadAction<BookingStart>) {
      begin(state, payload);
    },
    /** Another pet's visit is another booking, begun on the same page. */
    setVisitPet(state, { payload: PetItem }: PayloadAction<PetItem>) {
      if (PetItem.PatientGuid === state.PetItem?.PatientGuid) return;
      const { SCREEN_ON_CLOSE, PARAMS_ON_CLOSE, VISIT_HOSPITAL, VISIT_PLACE } = state;
      begin(state, { PetItem, SCREEN_ON_CLOSE, PARAMS_ON_CLOSE, VISIT_HOSPITAL, VISIT_PLACE });
    },
    /** A time is chosen with its hospital, its day and its age. */
    chooseTime(
      state,
      { payload }: PayloadAction<{ hospital: HospitalRecord; slot: SelectedSlot }>,
    ) {
      const { hospital, slot } = payload;
      state.VISIT_HOSPITAL = hospital;
      state.SELECTED_SLOT = slot;
      state.SELECTED_APPOINTMENT_DATE = formatDate(slot.AppointmentStartTimeUnix, 'isoDay');
      state.slotsCheckInTime = hospital.SlotsLoadedAt ?? '';
      state.isTimeSlotAM = state.IsCompExamSelected ? 'Yes' : 'No';
    },
    /** Begins or ends a wizard. A wizard that returns to a hospital's page keeps that hospital. */
    clearScheduleData(state) {
      const empty = { ...initialState(), ...apartFromBooking(state) };
      if (state.SCREEN_ON_CLOSE === 'HospitalDetails') {
        const { CURRENT_LOCATION, SELECTED_HOSPITAL } = state;
        return { ...empty, CURRENT_LOCATION, SELECTED_HOSPITAL };
      }
      const { NEAREST_HOSPITALS, APPOINTMENT_HISTORY } = state;
      return { ...empty, NEAREST_HOSPITALS, APPOINTMENT_HISTORY };
    },
    /** Begins a wizard that returns to the given route. */
    setChatReducer: (state, { payload }: PayloadAction<RouteName>) => ({
      ...initialState(),
      ...apartFromBooking(state),
      SCREEN_ON_CLOSE: payload,
    }),
    reset: initialState,
  },
});

export const {
  setContactInfo,
  setOTPValidationStatus,
  setOptinInfo,
  setCurrentLocation,
  setHealthCertificateChecked,
  setAppointmentHistory,
  setSelectedHospitals,
  setVisitHospital,
  setVisitPlace,
  setFavHospitals,
  setSelectedSlot,
  setSelectedAppointmentDate,
  setNextAvailabilityDate,
  setFetchTwoMonthData,
  setIsLoading,
  setViewMoreLoading,
  setReschedule,
  setAppointmentId,
  setExpandedAppointmentId,
  setTimeSlotAM,
  setSlotsCheckInTime,
  setVisitType,
  setSelectedAppointmentType,
  setAppointment,
  setSavePrecheckinResponse,
  setScreenOnClose,
  setScreenForAddNewPetDone,
  setScreenForAddNewPetClose,
  setIsCompExamSelected,
  setPrecheckinQuestion,
  keepPrecheckinQuestionsOf,
  setSummary,
  setGetManagementVisit,
  setUpdateManagementVisit,
  setProcessSendOTP,
  setAboutPetSpecies,
  setAboutPetMore,
  setAppointmentSlots,
  setSlotsFotSelectedDate,
  setSelectedReasonsForVisit,
  setFilteredReasonsForVisit,
  setAllReasonsForVisit,
  setBreedsAndSpecies,
  setVisitTypes,
  setNearestHospitals,
  addNearestHospitals,
  leaveHospitals,
  updateHospitals,
  setNewAppointments,
  setNewAppointmentDetails,
  setUpcomingAppointments,
  updateAppointments,
  setAppointmentStatus,
  dropAppointment,
  setPetItem: setPetItemInSchedule,
  itemUpdated,
  startBooking,
  setVisitPet,
  chooseTime,
  clearScheduleData,
  setChatReducer,
  reset: resetSchedule,
} = scheduleSlice.actions;
