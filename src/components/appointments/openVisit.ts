import { goTo } from '@/navigation';
import { store } from '@/store';
import type { UpcomingAppointment } from '@/store/appointments/types';
import { setAppointment } from '@/store/scheduling/slice';

/** Opens the page of a visit that is coming up. */
export function openVisit(appointment: UpcomingAppointment) {
  store.dispatch(setAppointment(appointment));
  goTo('AppointmentDetails', { appointment });
}
