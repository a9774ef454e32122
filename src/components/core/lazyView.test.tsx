import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ScreenBoundary } from '@/shell/navigation/ScreenBoundary';
import { expectPrinted } from '@/testing/printed';
import { lazyView } from './lazyView';

const Greeting = ({ name }: { name: string }) => <Text>Hello {name}</Text>;

test('a view that was loaded ahead stands there at once', async () => {
  const Lazy = lazyView(async () => ({ default: Greeting }));
  await Lazy.load();
  render(<Lazy name="Ana" />);
  expect(screen.getByText('Hello Ana')).toBeTruthy();
});

test('a screen that could not be loaded says so, and is loaded again on request', async () => {
  expectPrinted('lost connection');
  const load = jest.fn().mockRejectedValueOnce(new Error('lost connection'));
  const Lazy = lazyView<{ name: string }>(load.mockResolvedValue({ default: Greeting }));
  render(
    <ScreenBoundary>
      <Lazy name="Ana" />
    </ScreenBoundary>,
  );
  fireEvent.press(await screen.findByText('Try again'));
  expect(await screen.findByText('Hello Ana')).toBeTruthy();
});
