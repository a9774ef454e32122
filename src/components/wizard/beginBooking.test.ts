import { API_URLS } from '@/foundation/tables/endpoints';
import { store } from '@/store';
import { changeSent } from '@/store/api/openChanges';
import { setIsAuthorized } from '@/store/app/persistSlice';
import { setUpcomingAppointments } from '@/store/scheduling/slice';
import { beginBooking } from './beginBooking';

test('a lost booking that the list shows by now is no longer taken for the next one', () => {
  store.dispatch(setIsAuthorized(true));
  const ask = (kind: string, AppointmentStartTimeIso: string) => {
    const Appointments = [{ AppointmentId: '', PatientId: kind, AppointmentStartTimeIso }];
    const request = { url: API_URLS.MAKE_AN_APPOINTMENT, data: { HospitalId: 1201, Appointments } };
    store.dispatch(changeSent({ kind, request }));
  };
  ask('biscuit', '2031-03-04T09:00:00');
  ask('mochi', '2031-03-04T10:00:00');
  const visit = {
    AppointmentId: 'APT-1',
    AppointmentTime: '2031-03-04T09:00:00',
    Patient: { PatientId: 'biscuit' },
    Hospital: { HospitalId: 1201 },
  };
  store.dispatch(setUpcomingAppointments({ Appointments: [visit] }));
  beginBooking({ returnTo: 'Home' });
  expect(store.getState().OPEN_CHANGES.tries.map(({ kind }) => kind)).toEqual(['mochi']);
});
