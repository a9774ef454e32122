/*
 * Opens a page whose content throws while it is drawn, and checks that the boundary's replacement
 * offers a button that leads back to the page before.
 */
import { act } from '@testing-library/react-native';
import { goTo } from '@/navigation';
import { openStack, press, route } from '@/testing/openStack';
import { expectPrinted } from '@/testing/printed';
import { ScreenBoundary } from './ScreenBoundary';

/**
 * Typed never because it doesn't return, which also lets it stand as a component.
 */
function Broken(): never {
  throw new Error('a part is missing');
}

test('a page that can’t be drawn has a way back', async () => {
  expectPrinted('a part is missing');
  const AptTrackProgress = () => (
    <ScreenBoundary>
      <Broken />
    </ScreenBoundary>
  );
  await openStack('MySchedule', { screens: { AptTrackProgress }, beyond: ['MySchedule'] });
  await act(async () => goTo('AptTrackProgress'));
  await press('Go back');
  expect(route()).toBe('MySchedule');
});
