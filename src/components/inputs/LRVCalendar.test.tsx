/*
 * Draws the calendar with the app's real store, filled by `setNearestHospitals`, and reads the
 * days by their spoken labels. The store is shared by the tests, so each one sets its own
 * hospitals before rendering.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/store';
import type { DaySlots } from '@/store/hospitals/types';
import { setNearestHospitals } from '@/store/scheduling/slice';
import { LRVCalendar } from './LRVCalendar';

// The clock stands at January 31, 2027, 15:00, which fixes both "today" and the last day on offer.
// Fake timers also let a test step over the wait before `onPressDay`.
beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 0, 31, 15) }));
afterEach(() => jest.useRealTimers());

/**
 * A day with `times` empty slots; 0 gives a day that is listed but has no free time.
 */
const day = (date: string, times = 1): DaySlots => ({
  date,
  doctorSlots: [],
  slots: Array.from({ length: times }, () => ({ slotTime: '', appointments: [], slotUnix: 0 })),
});

test('tells that times are still on their way', () => {
  const NEAREST_HOSPITALS = [{ HospitalId: 1, isSlotLoading: true }];
  store.dispatch(setNearestHospitals({ NEAREST_HOSPITALS }));
  render(
    <Provider store={store}>
      <LRVCalendar onPressDay={() => undefined} />
    </Provider>,
  );
  expect(screen.getByText('Checking availability')).toBeTruthy();
  expect(screen.getByLabelText('Sunday, January 31, 2027 - Checking availability')).toBeTruthy();
});

test('offers the days of the next 60 on which any hospital has a free time', () => {
  // April 1 is day 60 from January 31 (28 days to February 28, 59 to March 31). The first hospital
  // lists it without times, so it is free only through the third. January 30 is past and April 2
  // is day 61.
  const NEAREST_HOSPITALS = [
    { HospitalId: 1, TimeSlotsForHospital: [day('2027-04-01', 0), day('2027-01-30')] },
    { HospitalId: 2 },
    { HospitalId: 3, TimeSlotsForHospital: [day('2027-04-02'), day('2027-04-01')] },
  ];
  store.dispatch(setNearestHospitals({ NEAREST_HOSPITALS }));
  const onPressDay = jest.fn();
  render(
    <Provider store={store}>
      <LRVCalendar onPressDay={onPressDay} />
    </Provider>,
  );
  expect(screen.queryByLabelText(/Available/)).toBeNull();

  // Past the last month the arrow does nothing.
  for (let press = 0; press < 5; press++) fireEvent.press(screen.getByLabelText('Right arrow'));
  expect(screen.getByText('April 2027')).toBeTruthy();
  const free = screen.getAllByLabelText(/Available/);
  expect(free.map((cell) => cell.props.accessibilityLabel)).toEqual([
    'Thursday, April 1, 2027 - Available - Tap to activate',
  ]);

  fireEvent.press(free[0]);
  expect(store.getState().SCHEDULE_REDUCER.SELECTED_APPOINTMENT_DATE).toBe('2027-04-01');
  // The day is stored at once, but the callback waits for the 500 ms that the next line runs off.
  expect(onPressDay).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(500));
  expect(onPressDay).toHaveBeenCalledTimes(1);
});
