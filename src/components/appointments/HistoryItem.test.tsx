import { fireEvent, render, screen } from '@testing-library/react-native';
import type { PastAppointment } from '@/store/appointments/types';
import type { PetItem } from '@/store/home/types';
import { HistoryItem } from './HistoryItem';

const visit = (AppointmentId: string, day: string, more: Partial<PastAppointment> = {}) => ({
  AppointmentId,
  AppointmentTime: `2024-${day}T08:00:00`,
  PatientId: 'mochi',
  PatientName: AppointmentId,
  ...more,
});

test('a year opens with its newest visit first, each with the photo of its day', () => {
  const onPress = jest.fn();
  const Appointments = Object.freeze([
    visit('March', '03-05'),
    visit('May', '05-01', { PetImageUrl: 'https://pets/may 1.png' }),
    visit('Also March', '03-05'),
  ]) as PastAppointment[];
  const PetList = [{ PatientGuid: 'mochi', ProfileImageUrl: 'https://pets/mochi.png' }];
  render(
    <HistoryItem
      historyItem={{ Year: 2024, isExpand: false, Appointments }}
      historyItemIndex={1}
      isLastItem
      PetList={PetList as PetItem[]}
      onPress={onPress}
      testId="history"
    />,
  );
  fireEvent.press(screen.getByLabelText('Collapsed 2024'));
  expect(screen.getAllByText(/March|May/).map(({ children }) => children[0])).toEqual([
    'May',
    'March',
    'Also March',
  ]);
  const photos = screen.getAllByTestId(/pet-profile-image/, { includeHiddenElements: true });
  expect(photos.slice(0, 2).map(({ props }) => props.source)).toEqual([
    { uri: 'https://pets/may%201.png' },
    { uri: 'https://pets/mochi.png' },
  ]);
  fireEvent.press(screen.getAllByLabelText('View Past Appointment Details')[2]);
  expect(onPress.mock.calls).toEqual([[Appointments[2]]]);
});
