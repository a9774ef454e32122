import {
  addDays,
  clockText,
  daysBetween,
  formatDate,
  readDate,
  readServerDate,
  readUtcDate,
} from './dates';

test.each([
  ['2027-01-10', '2027-01-10T00:00:00'],
  ['2027-01-10T09:05:00', '2027-01-10T09:05:00'],
  ['01/10/2027', '2027-01-10T00:00:00'],
  ['1/10/2027 9:05:07 PM', '2027-01-10T21:05:07'],
  ['1/10/2027 12:05:00 AM', '2027-01-10T00:05:00'],
  ['Mar 5, 2024', '2024-03-05T00:00:00'],
  ['March 5, 2024', '2024-03-05T00:00:00'],
  ['March 05, 2024', '2024-03-05T00:00:00'],
  ['March, 05, 2024', '2024-03-05T00:00:00'],
  ['May 3rd, 2024', '2024-05-03T00:00:00'],
  ['Thursday, March 4, 2027,', '2027-03-04T00:00:00'],
  [`/Date(${Date.UTC(2027, 0, 10, 9, 5)})/`, '2027-01-10T09:05:00'],
  [' January 4', `${new Date().getFullYear()}-01-04T00:00:00`],
])('reads "%s" as local time', (text, expected) => {
  expect(formatDate(readDate(text), 'isoTime')).toBe(expected);
});

test.each([
  '',
  undefined,
  null,
  'Never',
  'N/A',
  'Smarch 5, 2024',
  '02/30/2027',
  '2027-13-01',
  '2027-01-10T',
  '0001-01-01T00:00:00',
  '1/1/1900 12:00:00 AM',
  '/Date(-62135596800000)/',
])('finds no date in %p', (text) => expect(readDate(text)).toBeUndefined());

test('reads an instant whatever the device zone', () => {
  const instant = Date.UTC(2027, 0, 10, 17);
  expect(readDate('2027-01-10T09:00:00-08:00')?.getTime()).toBe(instant);
  expect(readDate('2027-01-10T17:00:00.000Z')?.getTime()).toBe(instant);
  expect(readServerDate(`/Date(${instant}-0800)/`)?.getTime()).toBe(instant);
  expect(readServerDate('2027-01-10')).toBeUndefined();
  expect(readUtcDate(`/Date(${instant})/`)?.getTime()).toBe(instant);
  expect(readUtcDate('2027-01-10T17:00:00')?.getTime()).toBe(instant);
  expect(readUtcDate('2027-01-10T09:00:00-08:00')?.getTime()).toBe(instant);
});

test.each([
  ['9:00 AM', '9 a.m.'],
  ['9:00 a.m.', '9 a.m.'],
  ['09:00 AM', '9 a.m.'],
  ['1:30 PM', '1:30 p.m.'],
  ['12:00 PM', '12 p.m.'],
])('writes %s as %s', (time, expected) => expect(clockText(time)).toBe(expected));

test('counts days by the calendar, also over a change of the clocks', () => {
  const spring = new Date(2027, 2, 1, 23, 59);
  expect(formatDate(addDays(spring, 60), 'timestamp')).toBe('2027-04-30 23:59:00');
  expect(daysBetween(spring, new Date(2027, 2, 2))).toBe(1);
  expect(daysBetween(spring, new Date(2027, 3, 30))).toBe(60);
});
