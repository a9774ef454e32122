/*
 * Checks that a failed load of the pets leads to a retry and not to the offer of a plan.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { openStack } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import ChatLanding from './ChatLanding';

const { signIn, switchTo } = withServices();

test('a client with a plan isn’t told to buy one when the pets can’t be loaded', async () => {
  await signIn();
  // Set after the sign-in, so that the failure meets the request of the screen.
  await switchTo('next', { path: 'GetMobilePatientDetails', status: 500 });
  await openStack('Chat', { screens: { Chat: ChatLanding }, beyond: [] });
  fireEvent.press(await screen.findByText('Try again'));
  // Looked up right after the press, while the pets load again: the offer mustn't flash up in
  // between either.
  expect(screen.queryByText('Explore wellness plans')).toBeNull();
  expect(await screen.findByText('Chat with a petcare professional')).toBeVisible();
});
