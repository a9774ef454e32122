/*
 * Drives the resource screen through a failed load of the pets and then a retry that is answered
 * with an empty list.
 */
import { screen } from '@testing-library/react-native';
import { openStack, press } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import ResourceScreen from './ResourceScreen';

const { signIn, switchTo } = withServices();

test('says when the pets didn’t load, and when there are none', async () => {
  await signIn();
  await switchTo('next', { path: 'GetMobilePatientDetails', status: 500 });
  await openStack('Resource', { screens: { Resource: ResourceScreen }, beyond: [] });
  await screen.findByText('We couldn’t load your pets.');

  // An empty list is a successful answer, so it must lead to its own text, not to the error again.
  await switchTo('next', { path: 'GetMobilePatientDetails', body: [] });
  await press('Try again');
  await screen.findByText('You don’t have any pets yet.');
});
