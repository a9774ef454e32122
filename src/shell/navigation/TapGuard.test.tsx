/*
 * Sends touches straight to the guard's capture handler and checks its answer, where true means
 * that the touch is kept from the page.
 */
import { render, screen } from '@testing-library/react-native';
import { pageInFront } from './pageInFront';
import { TapGuard } from './TapGuard';

jest.mock('./pageInFront', () => ({ pageInFront: jest.fn() }));
// Fakes Date.now too, so the time between taps is exact.
jest.useFakeTimers();

test('only the second half of a double tap is kept from a page that has just opened', async () => {
  await render(<TapGuard>{null}</TapGuard>);
  // Sets the page in front and lets the time pass before it touches.
  const tap = (page: string, pageX: number, after: number) => {
    jest.mocked(pageInFront).mockReturnValue(page);
    jest.advanceTimersByTime(after);
    const { onStartShouldSetResponderCapture } = screen.root!.props;
    return onStartShouldSetResponderCapture({ nativeEvent: { pageX, pageY: 600 } });
  };
  expect(tap('YourProfile', 100, 1000)).toBe(false);
  expect(tap('YourProfile', 100, 100)).toBe(false);
  // Another page, 100 ms later at the same spot: all three conditions hold. The next tap finds the
  // page unchanged, the one after lies 100 points away, and the last comes after 1000 ms, so each
  // of these gets through.
  expect(tap('Login', 100, 100)).toBe(true);
  expect(tap('Login', 100, 100)).toBe(false);
  expect(tap('HaveWeMet', 200, 100)).toBe(false);
  expect(tap('Login', 200, 1000)).toBe(false);
});
