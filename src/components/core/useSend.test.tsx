import { act, screen } from '@testing-library/react-native';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { goBack, goTo } from '@/navigation';
import { store } from '@/store';
import { openStack, press, route } from '@/testing/openStack';
import { LRVBottomSheet } from '../overlays/LRVBottomSheet';
import { showToast } from '../overlays/showToast';
import { Held } from './Held';
import { LRVButton } from './LRVButton';
import { useSend } from './useSend';

jest.mock('../overlays/showToast', () => ({
  hideToast: jest.fn(),
  showToast: jest.fn(),
  useToast: jest.fn(),
}));

const giveUp = jest.fn();
const sent: { word: string; end: (next?: () => void) => void }[] = [];

function ContactInformation() {
  const [isSaving, save] = useSend((end, word: string) => void sent.push({ word, end }));
  return (
    <LRVBottomSheet visible title="Email" backDrop={giveUp}>
      <Held>
        <LRVButton title="Edit" onPress={giveUp} />
      </Held>
      <LRVButton title="Save" isWaiting={isSaving} onPress={() => save('hello')} />
    </LRVBottomSheet>
  );
}

beforeEach(async () => {
  sent.length = 0;
  jest.clearAllMocks();
  await openStack('Home', { screens: { ContactInformation }, beyond: ['Home', 'HospitalDetails'] });
  await act(async () => goTo('ContactInformation'));
});

test('a page sends once at a time, and stays until it may go', async () => {
  await press('Save');
  await press('Save');
  expect(sent).toMatchObject([{ word: 'hello' }]);
  expect(screen.getByRole('button', { name: 'Save', busy: true })).toBeVisible();
  await act(async () => goBack());
  await press('Close sheet');
  await press('Edit');
  expect(route()).toBe('ContactInformation');
  expect(giveUp).not.toHaveBeenCalled();

  // Refused: the next press sends again. Done: the page leaves by itself.
  await act(async () => sent[0].end());
  await press('Edit');
  expect(giveUp).toHaveBeenCalledTimes(1);
  await press('Save');
  expect(sent).toHaveLength(2);
  // A word that comes twice ends no other try.
  await act(async () => sent[0].end(goBack));
  expect(route()).toBe('ContactInformation');
  await act(async () => sent[1].end(goBack));
  expect(route()).toBe('Home');
  expect(showToast).not.toHaveBeenCalled();
});

test('a page that a message opens above it is free', async () => {
  const isHeld = () => store.getState().APP_REDUCER.HELD_PAGE !== '';
  await press('Save');
  expect(isHeld()).toBe(true);
  await act(async () => goTo('HospitalDetails'));
  expect(isHeld()).toBe(false);
  await act(async () => goBack());
  expect(isHeld()).toBe(true);
  await act(async () => sent[0].end());
  expect(isHeld()).toBe(false);
});

test('nobody is held for longer than twenty seconds, and who leaves then knows that it is open', async () => {
  jest.useFakeTimers();
  const waitLong = async () => {
    await press('Save');
    await act(async () => void jest.advanceTimersByTime(19_000));
    await act(async () => goBack());
    expect(route()).toBe('ContactInformation');
    await act(async () => void jest.advanceTimersByTime(1_000));
  };
  await waitLong();
  await act(async () => goBack());
  expect(route()).toBe('Home');
  expect(showToast).toHaveBeenCalledWith(CommonTexts.STILL_SENDING);

  // Who waits for the answer has one.
  jest.mocked(showToast).mockClear();
  await act(async () => goTo('ContactInformation'));
  await waitLong();
  await act(async () => sent[1].end(goBack));
  expect(route()).toBe('Home');
  expect(showToast).not.toHaveBeenCalled();
  jest.useRealTimers();
});
