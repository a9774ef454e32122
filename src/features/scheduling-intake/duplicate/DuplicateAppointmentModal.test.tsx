/*
 * Renders the sheet by itself and checks two things: the sentence that a screen reader gets for
 * the appointment, and that closing the sheet reports a dismissal without calling either choice.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { tID } from '@/foundation/theme/scaling';
import * as analytics from '@/platform/analytics';
import { DuplicateAppointmentModal } from './DuplicateAppointmentModal';

const appointment = {
  AppointmentId: 'a1',
  PatientName: 'Max',
  ParentReason: 'Injury',
  HospitalShortName: 'Lorvane Midtown',
  AppointmentTime: '2027-03-04T09:00:00',
};

/**
 * Opens the sheet with fresh mocks and returns them. The props are spread last, so a test can
 * override status or a handler.
 */
const show = (props: Partial<ComponentProps<typeof DuplicateAppointmentModal>>) => {
  const handlers = { onClose: jest.fn(), onClickable: jest.fn(), onNavigate: jest.fn() };
  render(<DuplicateAppointmentModal status {...handlers} {...props} />);
  return handlers;
};

test.each([
  [{ IsDropOff: true }, '9 a.m. Drop-off'],
  [{ VisitModeID: 2, AppointmentTime: '2027-03-04T13:30:00' }, '1:30 p.m. virtual'],
])('reads the first appointment aloud: %j', (more, words) => {
  // The second entry lacks the changes, so the label matches only when the first of the list is
  // shown.
  show({ appointmentDetails: [{ ...appointment, ...more }, appointment] });
  screen.getByLabelText(`Injury at Lorvane Midtown March 4, 2027, ${words} appointment`);
});

test('closing it is no choice', () => {
  const logEvent = jest.spyOn(analytics, 'logEvent');
  const { onClose, onClickable, onNavigate } = show({ appointmentDetails: appointment });
  fireEvent.press(screen.getByTestId(tID('closeBtn')));
  expect(onClose).toHaveBeenCalledTimes(1);
  // Joins the calls of both choices into one list, which must be empty.
  expect([onClickable, onNavigate].flatMap(({ mock }) => mock.calls)).toEqual([]);
  expect(logEvent.mock.calls.map(([tag]) => tag)).toEqual([
    'Conflict_Appointment_Bottomsheet',
    'Conflict_Appointment_Dismissed',
  ]);
});
