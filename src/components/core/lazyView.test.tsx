/*
 * Checks that `lazyView` draws at once what was loaded ahead, and that a failed load can be
 * repeated from the screen's boundary, by a tap or by a returning connection.
 */
import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ScreenBoundary } from '@/shell/navigation/ScreenBoundary';
import { expectPrinted } from '@/testing/printed';
import { lazyView } from './lazyView';

/**
 * Calls every listener the mock has recorded, so it reaches only those added before it runs.
 */
const tellConnection = (state: Partial<NetInfoState>) =>
  jest.mocked(NetInfo.addEventListener).mock.calls.forEach(([tell]) => tell(state as NetInfoState));

const Greeting = ({ name }: { name: string }) => <Text>Hello {name}</Text>;

test('a view that was loaded ahead stands there at once', async () => {
  const Lazy = lazyView(async () => ({ default: Greeting }));
  await Lazy.load();
  render(<Lazy name="Ana" />);
  // `getByText` doesn't wait, so this fails if even one blank drawing comes first.
  expect(screen.getByText('Hello Ana')).toBeTruthy();
});

test.each([
  ['on request', () => fireEvent.press(screen.getByText('Try again'))],
  [
    'when the connection is back',
    () => act(() => [false, true].forEach((isConnected) => tellConnection({ isConnected }))),
  ],
])('a screen that could not be loaded says so, and is loaded again %s', async (_, tryAgain) => {
  expectPrinted('lost connection');
  // The first call fails; later ones get the value set below.
  const load = jest.fn().mockRejectedValueOnce(new Error('lost connection'));
  const Lazy = lazyView<{ name: string }>(load.mockResolvedValue({ default: Greeting }));
  render(
    <ScreenBoundary>
      <Lazy name="Ana" />
    </ScreenBoundary>,
  );
  await screen.findByText('Try again');
  tryAgain();
  expect(await screen.findByText('Hello Ana')).toBeTruthy();
});
