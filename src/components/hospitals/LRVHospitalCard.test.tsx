/*
 * Renders the hospital list with a single record and checks what the card offers as the way to an
 * appointment. The tests go through the list, row and card together, with the app's real store
 * around them and mock handlers at the edge. One shared day of times serves as the fixture, and
 * each test varies only the facts of the hospital.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/store';
import type { AppointmentSlot, DaySlots, HospitalRecord } from '@/store/hospitals/types';
import { setSelectedSlot } from '@/store/scheduling/slice';
import { LRVHospitalListView } from './LRVHospitalListView';

// A plain string takes the place of the component, so the tests need no native animation view.
jest.mock('lottie-react-native', () => 'LottieView');

/**
 * One hour gives all the times: slot(9) runs from 9 to 10 and shows "09:30 a.m.". The fixed
 * leading zero suits hours of one digit only.
 */
const slot = (hour: number, IsDropOff = false): AppointmentSlot => ({
  AppointmentStartTimeUnix: hour,
  AppointmentEndTimeUnix: hour + 1,
  AppointmentDisplayTime: `0${hour}:30 a.m.`,
  IsDropOff,
  IsStandard: true,
});
const okafor = { DoctorId: 1, DoctorDisplayName: 'Dr.Okafor', ImageUrl: 'images/okafor.png' };
const locum = { DoctorId: 2, DoctorDisplayName: null };

/** Okafor is free at 8:30 and 9:30, the next available vet at 9:30; at 9:30 a pet can be dropped off, too. */
const day: DaySlots = {
  date: '2027-03-04',
  doctorSlots: [
    { DoctorId: 3, DoctorDisplayName: 'Dr.Lindqvist', AppointmentSlots: [] },
    { ...okafor, AppointmentSlots: [slot(8), slot(9)] },
    { ...locum, AppointmentSlots: [slot(9), slot(9, true)] },
  ],
  slots: [
    {
      slotTime: '09:30 a.m.',
      slotUnix: 9,
      appointments: [
        { ...slot(9), Doctor: okafor },
        { ...slot(9), Doctor: locum },
        { ...slot(9, true), Doctor: locum },
      ],
    },
    { slotTime: '08:30 a.m.', slotUnix: 8, appointments: [{ ...slot(8), Doctor: okafor }] },
  ],
};
/**
 * A day that was loaded but holds nothing, which the card treats differently from having no day at
 * all.
 */
const dayWithoutTimes = { date: '2027-03-04', doctorSlots: [], slots: [] };

const handlers = { onTimeSlotsClick: jest.fn(), onClickDate: jest.fn() };
beforeEach(() => jest.clearAllMocks());

/**
 * Returns the record it rendered, so that a test can expect the handlers to receive that hospital.
 */
function show(facts: Partial<HospitalRecord>) {
  const hospital = { HospitalId: 1201, HospitalName: 'Midtown', ...facts };
  render(<LRVHospitalListView data={hospital} testId="list" {...handlers} />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  return hospital;
}

/**
 * Both facts are needed for the button to the next day; a case in the table below sets the flag
 * with a blank date and ends at the call for help.
 */
const next = { NextAvailableDate: '2027-03-09', IsNextSlotAvailable: true };

test.each<[string, Partial<HospitalRecord>]>([
  ['Available times', { ...next, TimeSlotsForHospital: [day], isSlotLoading: true }],
  [
    'Next available: Tue, Mar 9',
    { ...next, TimeSlotsForHospital: [dayWithoutTimes], isSlotLoading: true },
  ],
  ['Checking availability', { isSlotLoading: true }],
  ['Call for more scheduling options', { TimeSlotsForHospital: [dayWithoutTimes] }],
  [
    'Call for more scheduling options',
    { TimeSlotsForHospital: [dayWithoutTimes], IsNextSlotAvailable: true, NextAvailableDate: '' },
  ],
  ['Try again', {}],
])('shows "%s" as the way on', (text, facts) => {
  // The cases follow the card's order of choice: times win over a next day and over loading, a
  // next day wins over loading, and a record with no facts counts as a failed load.
  show(facts);
  expect(screen.getByText(text)).toBeTruthy();
});

test('leads to the next day with a free time', () => {
  // An empty list has no first day, yet the next day is still offered. The 0 expected below is the
  // place of the only hospital.
  show({ ...next, TimeSlotsForHospital: [] });
  fireEvent.press(screen.getByText('Next available: Tue, Mar 9'));
  expect(handlers.onClickDate).toHaveBeenCalledWith('2027-03-09', 0);
});

test('takes a time that one doctor offers, and asks who when several do', () => {
  // The fixture lists 9:30 before 8:30, so the labels also prove the sorting. At 9:30 Okafor and
  // the locum make two in-room vets, while the drop-off has the locum alone and gets a button of
  // its own.
  const hospital = show({ TimeSlotsForHospital: [day] });
  const labels = screen.getAllByLabelText(/veterinarians available/);
  expect(labels.map((button) => button.props.accessibilityLabel)).toEqual([
    '08:30 a.m. 1 veterinarians available. Appointment type: In-room',
    '09:30 a.m. 1 veterinarians available. Appointment type: Drop-off',
    '09:30 a.m. 2 veterinarians available. Appointment type: In-room',
  ]);

  // Only Okafor has 8:30, so the press yields a complete slot with the doctor's name and photo
  // already in it.
  fireEvent.press(labels[0]);
  expect(handlers.onTimeSlotsClick).toHaveBeenLastCalledWith(
    hospital,
    expect.objectContaining({
      AppointmentStartTimeUnix: 8,
      DoctorDisplayName: 'Dr.Okafor',
      DoctorImageUrl: 'images/okafor.png',
    }),
  );
  // Puts the slot just received into the store, as a screen would. Without act the buttons might
  // not be redrawn before the next line looks for the selected one.
  act(() => void store.dispatch(setSelectedSlot(handlers.onTimeSlotsClick.mock.lastCall![1])));
  expect(screen.getAllByLabelText(/selected/)).toEqual([labels[0]]);

  // With two doctors there is no slot to choose yet: the second argument is undefined and the
  // third carries the entry with both appointments.
  fireEvent.press(labels[2]);
  const [, chosen, entry] = handlers.onTimeSlotsClick.mock.lastCall!;
  expect(chosen).toBeUndefined();
  expect(entry).toMatchObject({ slotText: 'In-room', appointments: [{}, {}] });
});

test('shows the times of each doctor in place of all times', () => {
  const hospital = show({ TimeSlotsForHospital: [day] });
  // Lindqvist has an empty list of slots and must not appear in this panel.
  fireEvent.press(screen.getByText('By veterinarian'));
  expect(screen.queryByLabelText(/veterinarians available/)).toBeNull();
  expect(screen.queryByText(/Lindqvist/)).toBeNull();
  expect(screen.getByText('Dr. Okafor')).toBeTruthy();
  expect(screen.getByText('Next available vet')).toBeTruthy();

  // The label has lost its leading zero, but the slot handed over still says "09:30 a.m.". The
  // locum's null name is kept too, although the screen shows a placeholder.
  fireEvent.press(screen.getByLabelText('9:30 a.m. Drop-off slot'));
  expect(handlers.onTimeSlotsClick).toHaveBeenCalledWith(
    hospital,
    expect.objectContaining({ AppointmentDisplayTime: '09:30 a.m.', DoctorDisplayName: null }),
  );
});
