/*
 * Checks the guard in `open`: while a tab is in front, a page that belongs to no tab is not
 * opened.
 */
import { act } from '@testing-library/react-native';
import { openStack, route } from '@/testing/openStack';
import { beginSteps } from '.';

test('a link to a page for guests leaves a client where they are', async () => {
  await openStack('Home', { screens: {}, beyond: ['Home'], tab: 'PetStack' });
  await act(async () => beginSteps('SignUpForMyLorvane', { clientID: 'LRV7Q2X' }));
  expect(route()).toBe('Home');
});
