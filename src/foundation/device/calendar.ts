import { clockText } from '@/foundation/rules/dates';
import { ask } from '@/platform/alert';
import {
  findWritableCalendar,
  hasCalendarAccess,
  listEvents,
  removeEvent,
  requestCalendarAccess,
  saveEvent,
} from '@/platform/calendar';
import type { CalendarAppointment } from '@/store/scheduling/types';

interface CalendarRequest {
  action: 'add' | 'reschedule' | 'cancel';
  currentAppoinment: CalendarAppointment;
  /** For a reschedule: the entry before the change. */
  prevAppoinment?: CalendarAppointment | null;
}

interface CalendarResult {
  /** "NotFound": there was no event to move or to remove. */
  status: 'Added' | 'Exists' | 'Rescheduled' | 'Removed' | 'NotFound' | 'Unavailable';
  /** Whether the calendar changed; null when there is none to write into. */
  response: boolean | null;
}

/** An event is found again by this title. */
const titleOf = (appointment: CalendarAppointment) =>
  `${appointment.petName}'s visit | ${clockText(appointment.AppointmentDisplayTime)} | ${appointment.HospitalName}`;

const eventOf = (appointment: CalendarAppointment, calendarId: string) => ({
  calendarId,
  title: titleOf(appointment),
  startDate: wholeSeconds(appointment.startDate),
  endDate: wholeSeconds(appointment.endDate),
});

const wholeSeconds = (time: number) => new Date(time - (time % 1000)).toISOString();

/** Requests go one after another: two at once would both find the event that one of them moves. */
let lastRequest: Promise<unknown> = Promise.resolve();

/** Adds a visit to the device's calendar, moves it there or removes it. */
export function handleCalendarEvents(request: CalendarRequest): Promise<CalendarResult> {
  const result = lastRequest
    .then(() => changeCalendar(request))
    .catch((): CalendarResult => ({ status: 'Unavailable', response: null }));
  lastRequest = result;
  return result;
}

async function changeCalendar({
  action,
  currentAppoinment: current,
  prevAppoinment: previous,
}: CalendarRequest): Promise<CalendarResult> {
  const known = previous?.petName ? previous : current;
  const calendarId = await findWritableCalendar();
  if (!calendarId) return { status: 'Unavailable', response: null };
  const events = await listEvents(new Date(known.startDate), new Date(known.endDate));
  const event = events.find(({ title }) => title === titleOf(known));

  if (action === 'add') {
    if (event) return { status: 'Exists', response: false };
    await saveEvent(eventOf(known, calendarId));
    return { status: 'Added', response: true };
  }
  if (!event) return { status: 'NotFound', response: false };
  // The new event first: should that fail, the old one is still there.
  if (action === 'reschedule') await saveEvent(eventOf(current, calendarId));
  await removeEvent(event.id);
  return { status: action === 'reschedule' ? 'Rescheduled' : 'Removed', response: true };
}

let isAdding = false;

/** Adds a visit to the device's calendar, with the user's leave, and tells how it went. */
export async function addToCalendar(appointment: CalendarAppointment, onAllowed: () => void) {
  // Two quick taps would each find no entry yet.
  if (isAdding) return;
  isAdding = true;
  try {
    if (!(await hasCalendarAccess()) && !(await requestCalendarAccess())) {
      return ask({ title: 'Permission rejected' });
    }
    onAllowed();
    const { status } = await handleCalendarEvents({
      action: 'add',
      currentAppoinment: appointment,
    });
    ask({ title: '', message: answers[status], buttons: [{ text: 'Okay' }] });
  } finally {
    isAdding = false;
  }
}

const answers: Partial<Record<CalendarResult['status'], string>> = {
  Added: 'Appointment added to your calendar!',
  Exists: 'Appointment already added to calendar!',
  Unavailable: 'Unable to find calendar!',
};
