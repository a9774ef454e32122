import { fireEvent, render, screen } from '@testing-library/react-native';
import { addDays } from '@/foundation/rules/dates';
import { LRVDatePicker } from './LRVDatePicker';

const mockDialog = jest.fn();
jest.mock('@/components/inputs/DateDialog', () => ({
  DateDialog: (props: object) => void mockDialog(props),
}));

beforeAll(() => jest.useFakeTimers({ now: new Date(2027, 2, 4, 15) }));
afterAll(() => jest.useRealTimers());

const field = () => screen.getByPlaceholderText('Pet birthdate').props.value;

test('a birth date is chosen when it is not in the future', () => {
  const onSelect = jest.fn();
  render(<LRVDatePicker type="textinput" date={addDays(new Date(), 1)} onSelect={onSelect} />);
  expect(field()).toBe('');

  fireEvent.press(screen.getByLabelText('Open calendar'));
  expect(mockDialog.mock.lastCall![0]).toMatchObject({ date: new Date(), latest: new Date() });

  screen.rerender(
    <LRVDatePicker type="textinput" date={new Date(2021, 2, 7)} onSelect={onSelect} />,
  );
  expect(field()).toBe('3/7/2021');
});

test.each([
  [0, true, 'Today, Mar 4, 2027'],
  [1, true, 'Friday, Mar 5, 2027'],
  [1, false, 'Fri, Mar 5, 2027'],
])('names the day of the slots, %i days from today', (days, isLoggedInUser, text) => {
  const date = addDays(new Date(), days);
  render(<LRVDatePicker date={date} isLoggedInUser={isLoggedInUser} onSelect={() => undefined} />);
  expect(screen.getByText(text)).toBeTruthy();
});
