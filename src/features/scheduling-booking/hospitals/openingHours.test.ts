import type { ServerDate } from '@/foundation/rules/dates';
import { openingHours } from './openingHours';

const at = (hour: number, minute = 0): ServerDate =>
  `/Date(${Date.UTC(2020, 0, 6, hour, minute)})/`;

test.each([
  [at(8), at(17, 30), '8 a.m. — 5:30 p.m.'],
  [at(0), at(0), undefined],
  [undefined, null, undefined],
  [at(9), undefined, '9 a.m.'],
])('from %s to %s', (MondayOpenHour, MondayCloseHour, hours) => {
  expect(openingHours({ HospitalId: 1, MondayOpenHour, MondayCloseHour }, 'Monday')).toBe(hours);
});
