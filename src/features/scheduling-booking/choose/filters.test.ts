/*
 * Checks the filter rules against four small hospitals, first which of them stay, then which times
 * stay, and last how the choice changes when the day or the search does.
 */
import type { DaySlots, HospitalRecord } from '@/store/hospitals/types';
import { applyFilters, filterHospitals, noFilters, startOver, stepToDay } from './filters';

/**
 * Builds a day with one vet and a slot for each flag, true meaning drop-off. Without flags the vet
 * is there but has no times.
 */
const day = (date: string, ...kinds: boolean[]): DaySlots => ({
  date,
  doctorSlots: [
    {
      DoctorId: 1,
      AppointmentSlots: kinds.map((IsDropOff) => ({
        AppointmentStartTimeUnix: 1,
        AppointmentEndTimeUnix: 2,
        AppointmentDisplayTime: '9 a.m.',
        IsStandard: true,
        IsDropOff,
      })),
    },
  ],
});

/**
 * One case each: a vet with times, a vet without times, a day without vets, and days that haven't
 * arrived.
 */
const hospitals: HospitalRecord[] = [
  { HospitalId: 1, TimeSlotsForHospital: [day('2027-03-04', true), day('2027-03-05', false)] },
  { HospitalId: 2, TimeSlotsForHospital: [day('2027-03-04')] },
  { HospitalId: 3, TimeSlotsForHospital: [{ date: '2027-03-04', doctorSlots: [] }] },
  { HospitalId: 4, isSlotLoading: true },
];

const ids = (choice: typeof noFilters.applied) =>
  filterHospitals(hospitals, choice, '2027-03-04').map(({ HospitalId }) => HospitalId);

test('hospitals without vets can be hidden, also those whose times are still on their way', () => {
  expect(ids({ availability: 'Yes', type: 'All' })).toEqual([1, 2, 3, 4]);
  // Hospital 2 stays because vets are counted, not their free times.
  expect(ids({ availability: 'No', type: 'All' })).toEqual([1, 2]);
});

test('a type of appointment hides the other times and leads to the next day of its own', () => {
  const [found] = filterHospitals(
    hospitals,
    { availability: 'Yes', type: 'In-room' },
    '2027-03-04',
  );
  // The only slot of 4 March is a drop-off, so the vet stays with an empty list and 5 March, which
  // has an in-room time, becomes the next date.
  expect(found.TimeSlotsForHospital?.[0].doctorSlots[0].AppointmentSlots).toEqual([]);
  expect(found.NextAvailableDate).toBe('2027-03-05');
});

test('the next day keeps the type alone; the calendar and a new search show everything', () => {
  // Both fields differ from the defaults, so the test can tell which one is reset.
  const pending = { availability: 'No', type: 'In-room' } as const;
  const filters = applyFilters({ ...noFilters, pending });
  const shownInSheet = { availability: 'Yes', type: 'In-room' };
  expect(stepToDay(filters)).toEqual({
    pending: shownInSheet,
    applied: { availability: 'Yes', type: 'In-room' },
    isMarked: false,
  });
  // The applied type returns to 'All' here, whereas stepToDay keeps 'In-room'.
  expect(startOver(filters)).toEqual({ ...noFilters, pending: shownInSheet });
});
