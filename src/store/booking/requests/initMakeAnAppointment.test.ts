import { handleCalendarEvents } from '@/foundation/device/calendar';
import { calendarRecord, slotCalendarRecord } from '@/foundation/rules/appointments';
import { API_URLS } from '@/foundation/tables/endpoints';
import { AppointmentTexts } from '@/foundation/tables/texts/AppointmentTexts';
import { events } from '@/platform/calendar.web';
import { TODAY } from '@/testing/today';
import { withServices } from '@/testing/withServices';
import { doctorsOf } from '../../../../services/data/doctors';
import { changeMade, changeSent, kindOf } from '../../api/openChanges';
import { setAppIsUnderMaintenance, setToast } from '../../app/appSlice';
import { setProfile } from '../../app/persistSlice';
import { initSetAppointments } from '../../appointments/requests';
import { initFetchPetList } from '../../home/requests';
import { setSpecies } from '../../pet-profile/slice';
import {
  resetSchedule,
  setAboutPetMore,
  setAppointment,
  setContactInfo,
  setOptinInfo,
  setPetItemInSchedule,
  setSelectedReasonsForVisit,
  setSelectedSlot,
  setVisitHospital,
  setVisitType,
  startBooking,
} from '../../scheduling/slice';
import { EMPTY_SLOT, initialState, schedule } from '../../scheduling/state';
import type { BookedVisit, MakeAppointmentRequest } from '../types';
import { initMakeAnAppointment } from '.';

jest.mock('@/platform/calendar', () => jest.requireActual('@/platform/calendar.web'));

const { store, signIn, holdBack, switchTo, requests, answer, until } = withServices();

const start = new Date(2031, 2, 4, 9, 30).getTime();
const slot = {
  ...EMPTY_SLOT,
  DoctorId: '0',
  AppointmentStartTimeUnix: start,
  AppointmentEndTimeUnix: start + 30 * 60_000,
  HospitalTimezoneOffset: '- 08:00',
};
const reasons = [
  { AppointmentReasonId: 18, ApptTypeId: 3, Text: 'Vomiting' },
  { AppointmentReasonId: 90, ApptTypeId: 3, Text: 'Low energy' },
];

function fillWizard(notes = '') {
  store.dispatch(setVisitHospital({ HospitalId: 1201 }));
  store.dispatch(setSelectedSlot(slot));
  store.dispatch(setVisitType({ AppointmentTypeId: 3, Text: 'Illness', Key: 3 }));
  store.dispatch(setSelectedReasonsForVisit({ reasonsForVisit: reasons, notes }));
}

const book = () =>
  answer((on) => {
    const { SCHEDULE_REDUCER, PERSIST_REDUCER } = store.getState();
    return initMakeAnAppointment({
      SCHEDULE_REDUCER,
      PERSIST_REDUCER,
      DoctorName: 'Next available vet',
      onAppointmentSuccess: on('success'),
      onAppointmentFailed: on('failed'),
      onVisitGone: on('gone'),
    });
  });

/** Waits until a booking is on its way. */
const isSent = () => until(({ OPEN_CHANGES }) => OPEN_CHANGES.tries[0]);

const chooseTime = (hours: number, more = {}) => {
  const times = {
    AppointmentStartTimeUnix: timeOf(hours),
    AppointmentEndTimeUnix: timeOf(hours + 0.5),
  };
  store.dispatch(setSelectedSlot({ ...slot, ...times, ...more }));
};
const timeOf = (hours: number) => start + hours * 3_600_000;
/** What was asked for, or is booked, so many hours later. */
const asked = (hours: number) =>
  expect.objectContaining({
    SELECTED_SLOT: expect.objectContaining({ AppointmentStartTimeUnix: timeOf(hours) }),
  });

const lastBooking = async () => (await requests('Appp')).at(-1)!.body as MakeAppointmentRequest;

describe('a guest', () => {
  beforeEach(() => {
    store.dispatch(resetSchedule());
    fillWizard('Since Sunday');
    store.dispatch(
      setContactInfo({ ...initialState().CONTACT_INFO, firstName: 'Ana', phone: '9165550101' }),
    );
    store.dispatch(setOptinInfo({ emailOptin: true, smsOptin: false, phoneCallOptin: false }));
    const cat = { name: 'Old Tom', gender: 'Male', isSpayed: 'Yes', weight: '9', color: 'grey' };
    store.dispatch(setAboutPetMore({ ...cat, petBirthday: '01/31/2024' }));
  });

  it('books with what was typed, and is remembered once for the same visit', async () => {
    expect(await book()).toEqual(['success', asked(0)]);
    const [, visit] = await book();
    const body = await lastBooking();
    expect(body).toMatchObject({
      HospitalId: 1201,
      ClientFirstName: 'Ana',
      EmailOptIn: true,
      SMSOptIn: false,
      PhoneOptIn: false,
    });
    expect(body.Appointments[0]).toMatchObject({
      AppointmentId: '',
      AppointmentReasonId: '18',
      AppointmentStartTimeUnix: start / 1000,
      AppointmentEndTimeUnix: start / 1000 + 30 * 60,
      AppointmentStartTimeIso: '2031-03-04T09:30:00',
      AppointmentEndTimeIso: '2031-03-04T10:00:00',
      HospitalTimezoneOffset: '-08:00',
      PatientDateOfBirth: '2024-01-31',
      PatientSexCode: 'MN',
      ClientComments:
        'DOB: 01/31/2024, PetColor: grey, Weight: 9 lbs, Notes:Since Sunday\nAppointment_reason:Vomiting,Low energy',
    });
    const { cancelAppointment, Appointment } = visit as BookedVisit;
    expect(Appointment.AppointmentId).toBe(cancelAppointment);
    expect(store.getState().PERSIST_REDUCER.GUEST_USER_CREATED_APPOINTMENTS).toEqual([
      expect.objectContaining({ appointmentType: 'old_tom_illness', appointmentData: body }),
    ]);
  });

  it.each([
    ['refused', { status: 400 }, 400],
    ['without the booked appointment', { body: { ErrorMessage: 'Taken' } }, 200],
  ])('learns of a failure when the reply is %s', async (_, reply, status) => {
    await switchTo('next', { path: 'NewApppointment', ...reply });
    expect(await book()).toEqual(['failed', expect.objectContaining({ status }), asked(0)]);
  });

  it('learns that nothing is booked during a maintenance', async () => {
    await switchTo('maintenance', { on: true });
    expect(await book()).toEqual(['failed', expect.objectContaining({ status: 503 }), asked(0)]);
    await switchTo('maintenance', { on: false });
    store.dispatch(setAppIsUnderMaintenance(false));
  });

  it.each([
    ['no answer came', 0, {}],
    ['the services broke down', 4, { status: 500 }],
  ])(
    'is told which visit may be his, not that somebody was faster, if %s',
    async (_, time, how) => {
      const [{ id: DoctorId }] = doctorsOf(1201);
      const unsure = ['failed', { status: null }, asked(time)];
      chooseTime(time, { DoctorId });
      await switchTo('lose', { path: 'NewApppointment', ...how });
      expect(await book()).toEqual(unsure);
      expect(await book()).toEqual(unsure);
      chooseTime(time + 12);
      await switchTo('lose', { path: 'NewApppointment', ...how });
      expect(await book()).toEqual(['failed', { status: null }, asked(time + 12)]);
      // At another time somebody else was faster.
      chooseTime(time + 1);
      await switchTo('next', { path: 'NewApppointment', body: { ErrorMessage: 'Taken' } });
      expect(await book()).toEqual(['failed', { status: 200 }, asked(time + 1)]);
      expect(await book()).toEqual(['success', asked(time + 1)]);
    },
  );

  it('still reads that it may be booked when the next try meets a maintenance', async () => {
    store.dispatch(
      setSpecies({ SPECIES: [{ Identity: 5, SpeciesKey: 'C', Name: 'Cat', Description: 'Cat' }] }),
    );
    chooseTime(20);
    await switchTo('lose', { path: 'NewApppointment' });
    await book();
    await switchTo('maintenance', { on: true });
    const end = await book();
    await switchTo('maintenance', { on: false });
    store.dispatch(setAppIsUnderMaintenance(false));
    expect(end).toEqual(['failed', { status: null }, asked(20)]);
  });

  it('hears twice that the time is taken when he has sent it twice on a slow line', async () => {
    const taken = { path: 'NewApppointment', body: { ErrorMessage: 'Taken' } };
    await switchTo('next', { ...taken, times: 2 });
    const letGo = holdBack('NewApppointment');
    chooseTime(30);
    const first = book();
    await isSent();
    const second = book();
    await letGo();
    const refusal = ['failed', { status: 200 }, asked(30)];
    expect([await first, await second]).toEqual([refusal, refusal]);
  });

  it('gets the visit that is being booked already, when a slow line has let go of its page', async () => {
    const sent = (await requests('NewApppointment')).length;
    const letGo = holdBack('NewApppointment');
    chooseTime(2);
    const first = book();
    await isSent();
    chooseTime(3);
    const second = book();
    await letGo();
    expect(await second).toEqual(['success', asked(2)]);
    expect(await first).toEqual(['success', asked(2)]);
    expect(await requests('NewApppointment')).toHaveLength(sent + 1);
  });
});

describe('a client', () => {
  const petOf = (name: string) =>
    store.getState().HOME_REDUCER.PetList.find((pet) => pet.Name === name)!;

  beforeAll(async () => {
    store.dispatch(resetSchedule());
    await signIn();
    const { ClientGuid, UserMembershipId } = store.getState().PERSIST_REDUCER.USER_INFO!;
    await answer((on) =>
      initFetchPetList({
        clientId: ClientGuid,
        userId: UserMembershipId,
        onSuccess: on('success'),
        onFailed: on('failed'),
      }),
    );
    store.dispatch(setPetItemInSchedule({ PetItem: petOf('Biscuit') }));
    store.dispatch(setProfile({ ClientID: ClientGuid!, FirstName: 'Maya' }));
    await answer((on) => initSetAppointments({ clientId: ClientGuid, onSuccess: on('success') }));
    fillWizard();
  });

  it('moves the appointment the wizard was begun for', async () => {
    const { APPOINTMENTS, PetItem } = schedule(store.getState());
    const old = { ...APPOINTMENTS![0], Comments: 'Ring the bell' };
    const { AppointmentId } = old;
    store.dispatch(
      startBooking({ PetItem, MOVED_APPOINTMENT: old, AppointmentId, isReschedule: true }),
    );
    fillWizard();
    // Another visit is looked at meanwhile.
    const seen = { AppointmentId: '7', Comments: 'Muzzle' };
    store.dispatch(setAppointment(seen));
    const entry = calendarRecord(old)!;
    await handleCalendarEvents({ action: 'add', currentAppoinment: entry });
    const cancelAppointment = old.AppointmentId;
    expect(await book()).toEqual(['success', expect.objectContaining({ cancelAppointment })]);
    expect(schedule(store.getState()).APPOINTMENTS).not.toContain(APPOINTMENTS![0]);
    const [moved] = (await lastBooking()).Appointments;
    expect(moved).toMatchObject({
      AppointmentId: old.AppointmentId,
      Comments: 'Ring the bell',
      PatientSexCode: 'MN',
    });
    expect(schedule(store.getState()).Appointment).toBe(seen);
    // The phone's calendar follows, whatever page is open by then.
    await handleCalendarEvents({ action: 'cancel', currentAppoinment: entry });
    expect(events).toMatchObject([{ startDate: '2031-03-04T17:30:00.000Z' }]);
  });

  it('is told when the new time is taken, also of a visit that is moved', async () => {
    chooseTime(6);
    await switchTo('next', { path: 'ModifyApppointment', body: { ErrorMessage: 'Taken' } });
    expect(await book()).toEqual(['failed', { status: 200 }, asked(6)]);
    // A move needs no list of visits in return.
    await switchTo('next', { path: 'ModifyApppointment', body: {} });
    expect(await book()).toEqual(['success', asked(6)]);
  });

  it('hears that a visit is moved, though the services broke down afterwards', async () => {
    chooseTime(10);
    await switchTo('lose', { path: 'ModifyApppointment', status: 500 });
    expect(await book()).toEqual(['success', asked(10)]);
  });

  it('sends what he has written since a move whose answer got lost', async () => {
    chooseTime(11);
    await switchTo('lose', { path: 'ModifyApppointment' });
    await switchTo('next', { path: 'GetUpComing', status: 500, times: 3 });
    expect(await book()).toEqual(['failed', { status: null }, asked(11)]);
    fillWizard('Bites when scared');
    chooseTime(11);
    expect(await book()).toEqual(['success', asked(11)]);
    const [{ ClientComments }] = (await lastBooking()).Appointments;
    expect(ClientComments).toContain('Bites when scared');
    fillWizard();
  });

  it('moves it on, though an earlier try may have moved it', async () => {
    const url = API_URLS.MODIFYING_AN_APPOINTMENT;
    const data = await lastBooking();
    const kind = kindOf(url, data.Appointments[0].AppointmentId);
    store.dispatch(changeSent({ kind, request: { url, data } }));
    chooseTime(4);
    expect(await book()).toEqual(['success', asked(4)]);
  });

  it('is told of another vet only if the visit got one: it stands at the asked time already', async () => {
    const { PetItem, AppointmentId, SELECTED_SLOT } = schedule(store.getState());
    const CalendarAppoinmentData = slotCalendarRecord(SELECTED_SLOT, '', '');
    store.dispatch(
      startBooking({ PetItem, AppointmentId, CalendarAppoinmentData, isReschedule: true }),
    );
    fillWizard();
    chooseTime(4, { DoctorId: '7' });
    await switchTo('next', { path: 'ModifyApppointment', body: { ErrorMessage: 'Taken' } });
    expect(await book()).toEqual(['failed', { status: 200 }, asked(4)]);
  });

  it.each([
    ['was cancelled meanwhile', [], ['gone', AppointmentTexts.GONE]],
    ['has begun', [-1], ['gone', AppointmentTexts.PASSED]],
    ['is still to come', [1], ['failed', expect.objectContaining({ status: 404 }), asked(4)]],
  ])('hears why a visit can’t be moved that %s', async (_, startsIn, outcome) => {
    const { AppointmentId } = schedule(store.getState());
    const body = startsIn.map((hours) => ({
      AppointmentId,
      AppointmentTimeUtc: `/Date(${TODAY + hours * 3_600_000})/`,
    }));
    await switchTo('next', { path: 'ModifyApppointment', status: 404 });
    await switchTo('next', { path: 'GetUpComing', body });
    // Nobody waits for the details of all visits.
    const letGo = holdBack('GetAppointmentByID');
    expect(await book()).toEqual(outcome);
    await letGo();
  });

  it('books a new one afterwards, with nothing left of the moved one', async () => {
    store.dispatch(startBooking({ PetItem: petOf('Mochi') }));
    fillWizard();
    expect(await book()).toEqual(['success', expect.anything()]);
    const { Appointments, ...client } = await lastBooking();
    const { AppointmentClientID } = petOf('Mochi');
    expect(client).toMatchObject({
      ClientFirstName: 'Maya',
      AppointmentClientID,
      EmailOptIn: false,
    });
    expect(client).not.toHaveProperty('SMSOptIn');
    expect(Appointments[0]).toMatchObject({
      AppointmentId: '',
      PatientName: 'Mochi',
      PatientSexCode: 'FS',
      PatientSpeciesId: 5,
      ClientComments: 'Appointment_reason:Vomiting,Low energy',
    });
    expect(Appointments[0]).not.toHaveProperty('Comments');
  });

  it('gets a second visit, too, when he has seen the first one in his list before its answer', async () => {
    const letGo = holdBack('NewApppointment');
    chooseTime(7);
    const first = book();
    const { kind } = await isSent();
    store.dispatch(changeMade(kind));
    chooseTime(8);
    const second = book();
    await letGo();
    expect(await second).toEqual(['success', asked(8)]);
    expect(await first).toEqual(['success', asked(7)]);
  });

  it('is told of a booking whose answer gets lost, and never gets two', async () => {
    const countSent = async () => (await requests('NewApppointment')).length;
    const sent = await countSent();
    // The client's record may not have loaded.
    store.dispatch(setProfile(null));
    store.dispatch(setToast({ show: false, message: '' }));
    chooseTime(1);
    await switchTo('lose', { path: 'NewApppointment' });
    expect(await book()).toEqual(['success', asked(1)]);

    // The list can't be had either; then the client chooses another time.
    chooseTime(2);
    await switchTo('lose', { path: 'NewApppointment' });
    await switchTo('next', { path: 'GetUpComing', status: 500, times: 3 });
    expect(await book()).toEqual(['failed', { status: null }, asked(2)]);
    chooseTime(3);
    expect(await book()).toEqual(['success', asked(2)]);
    expect(await countSent()).toBe(sent + 2);
    expect(store.getState().APP_REDUCER.SHOW_TOAST).toBe(false);
  });

  it.each([
    ['it may be booked', 'never arrived', { arrives: false }, 5, ['failed', { status: null }]],
    ['it is booked', 'was done after the cut', { after: 1500 }, 5, ['success']],
    ['it is booked', 'was done before the services broke down', { status: 500 }, 9, ['success']],
  ])('hears that %s when a booking %s', async (_, __, line, hours, outcome) => {
    chooseTime(hours);
    await switchTo('lose', { path: 'NewApppointment', ...line });
    expect(await book()).toEqual([...outcome, asked(hours)]);
  });
});
