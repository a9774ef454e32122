import { getStatusText } from './status';

test('a hospital closes on the day that the services name, wherever the phone is', () => {
  const EventEndDate = `/Date(${Date.UTC(2027, 2, 4)})/` as const;
  expect(getStatusText({ HospitalId: 1, Closing: true, EventEndDate })).toBe(
    'Closing March 4, 2027',
  );
});
