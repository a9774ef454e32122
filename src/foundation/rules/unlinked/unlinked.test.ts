import type { DoctorSlots } from '@/store/hospitals/types';
import type { RecordFilterFacet } from '@/store/records/types';
import { getBackgroundColor, getShadowColor } from './hospitalColors';
import { getFilterDataBySelection, normalizeFilterDataByTestName } from './recordGroups';

const free = [{ AppointmentSlots: [{}] }] as DoctorSlots[];
const full = [{ AppointmentSlots: [] as object[] }] as DoctorSlots[];

test.each([
  ['free times', false, free, ['#FFFFFF', '#cec6c6']],
  ['a later free time', true, full, ['#FFFFFF', '#cec6c6']],
  ['none', false, full, ['#F3F3F3', '#D9D9D9']],
])('the card of a hospital with %s', (_, IsNextSlotAvailable, doctors, colors) => {
  const place = { hospital: { IsNextSlotAvailable } };
  expect([getBackgroundColor(doctors, place), getShadowColor(doctors, place)]).toEqual(colors);
});

test('records are grouped by a member, and told apart when only a name narrows them', () => {
  const records = [{ LabTest: 'CBC', Year: 1 }, { LabTest: 'Urea', Year: 1 }, { LabTest: 'CBC' }];
  expect(normalizeFilterDataByTestName(records)).toEqual({
    CBC: [records[0], records[2]],
    Urea: [records[1]],
  });
  expect(normalizeFilterDataByTestName(records.slice(0, 2), 'Year')).toEqual({
    1: records.slice(0, 2),
  });

  const facet = (...selected: object[]) => ({ selected }) as RecordFilterFacet;
  const choose = (...facets: RecordFilterFacet[]) =>
    getFilterDataBySelection({ 4: facets }, 'all', 'named', 4);
  expect(choose(facet({}), facet(), facet())).toBe('named');
  expect(choose(facet({}), facet({}), facet())).toBe('all');
  expect(getFilterDataBySelection({}, 'all', 'named', 4)).toBe('all');
});
