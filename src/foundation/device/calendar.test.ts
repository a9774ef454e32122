/*
 * Runs calendar requests against the web calendar, whose `events` array shows what was written.
 * Only `saveEvent` is wrapped in a mock, which still calls the real function, so that one test can
 * make it fail.
 */
import { saveEvent } from '@/platform/calendar';
import { events } from '@/platform/calendar.web';
import { handleCalendarEvents } from './calendar';

jest.mock('@/platform/calendar', () => {
  const calendar = jest.requireActual('@/platform/calendar.web');
  return { ...calendar, saveEvent: jest.fn(calendar.saveEvent) };
});

/**
 * The start carries 5 stray milliseconds on purpose: 17:00:00.005 has to be stored as
 * 17:00:00.000.
 */
const visit = (hour: number, AppointmentDisplayTime: string) => ({
  startDate: Date.UTC(2027, 2, 4, hour, 0, 0, 5),
  endDate: Date.UTC(2027, 2, 4, hour, 30),
  petName: 'Max',
  AppointmentDisplayTime,
  HospitalName: 'Elm Street',
});
const early = visit(17, '9:00 AM');
const late = visit(18, '10:30 a.m.');

const add = () => handleCalendarEvents({ action: 'add', currentAppoinment: early });
const move = () =>
  handleCalendarEvents({
    action: 'reschedule',
    currentAppoinment: late,
    prevAppoinment: early,
  });

// The array is shared by the tests, so it is emptied in place.
afterEach(() => events.splice(0));

test('a visit is added once, moved and removed', async () => {
  expect(await add()).toEqual({ status: 'Added', response: true });
  expect(await add()).toEqual({ status: 'Exists', response: false });
  expect(events).toMatchObject([
    { title: "Max's visit | 9 a.m. | Elm Street", startDate: '2027-03-04T17:00:00.000Z' },
  ]);

  expect((await move()).status).toBe('Rescheduled');
  expect(events).toMatchObject([
    { title: "Max's visit | 10:30 a.m. | Elm Street", startDate: '2027-03-04T18:00:00.000Z' },
  ]);
  // The first move removed the 9 a.m. title, by which this request looks for its event.
  expect((await move()).status).toBe('NotFound');

  expect((await handleCalendarEvents({ action: 'cancel', currentAppoinment: late })).status).toBe(
    'Removed',
  );
  expect(events).toEqual([]);
});

test('a calendar that fails keeps the old entry', async () => {
  await add();
  // The new event is saved before the old one is removed, so a failed save leaves one entry.
  jest.mocked(saveEvent).mockRejectedValueOnce(new Error('read only'));
  expect(await move()).toEqual({ status: 'Unavailable', response: null });
  expect(events).toHaveLength(1);
});
