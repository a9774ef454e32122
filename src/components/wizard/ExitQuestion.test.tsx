/*
 * Checks that a guest who is moving a visit reads the same reassurance from the dialog of
 * ExitQuestion and from the question that beginBooking asks. Both take it from isReschedule in the
 * one store.
 */
import { screen } from '@testing-library/react-native';
import { AppointmentTexts } from '@/foundation/tables/texts/AppointmentTexts';
import { onAsk, type Question } from '@/platform/alert';
import { store } from '@/store';
import { startBooking } from '@/store/scheduling/slice';
import { EMPTY_SLOT } from '@/store/scheduling/state';
import { openStack } from '@/testing/openStack';
import { beginBooking } from './beginBooking';
import { ExitQuestion } from './ExitQuestion';

test('a visit that is no longer being moved stays, at the cross and before another booking', async () => {
  const questions: Question[] = [];
  onAsk((question) => questions.push(question));
  const SELECTED_SLOT = { ...EMPTY_SLOT, AppointmentStartTimeUnix: 1 };
  store.dispatch(startBooking({ isReschedule: true, SELECTED_SLOT }));
  const ChoseLocations = () => <ExitQuestion status />;
  // The wizard's page has to be open first: beginBooking asks only while isBookingOpen holds.
  await openStack('ChoseLocations', { screens: { ChoseLocations }, beyond: [] });
  const stays = AppointmentTexts.NO_PROBLEM_BODY_TEXT;
  expect(screen.getByText(stays)).toBeTruthy();
  beginBooking({ returnTo: 'Home' });
  // Nobody answers, so exactly one question is collected.
  expect(questions).toMatchObject([{ message: stays }]);
});
