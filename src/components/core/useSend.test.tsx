/*
 * Plays a page with a sheet that sends through useSend, and checks what the user can do until the
 * answer comes. The send function only stores each `end`, so a test decides when a try is
 * answered, and whether with a next step, with news or with neither. Toasts are mocked to be
 * counted, while the navigation and the store's HELD show whether the page is held.
 */
import { act, screen } from '@testing-library/react-native';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { goBack, goTo } from '@/navigation';
import { store } from '@/store';
import { openStack, press, route } from '@/testing/openStack';
import { LRVBottomSheet } from '../overlays/LRVBottomSheet';
import { showToast } from '../overlays/showToast';
import { Held } from './Held';
import { LRVButton } from './LRVButton';
import { useSend, type End } from './useSend';

jest.mock('../overlays/showToast', () => ({
  hideToast: jest.fn(),
  showToast: jest.fn(),
  useToast: jest.fn(),
}));

const giveUp = jest.fn();
const hospital = { HospitalId: 1201 };
/**
 * Each entry is one try with its own `end`; an old one can be called again to play an answer that
 * comes twice.
 */
const sent: { word: string; end: End }[] = [];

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
  // The list has to match in length too, so the second press has sent nothing.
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
  // An `end` with a next step first lifts the hold, then takes the step; otherwise this goBack
  // would be stopped like the one above.
  expect(route()).toBe('Home');
  expect(showToast).not.toHaveBeenCalled();
});

test('another page in front is free, may close it, and hears what became of it', async () => {
  const held = () => store.getState().APP_REDUCER.HELD;
  await press('Save');
  expect(held()).toBe('all');
  await act(async () => goTo('HospitalDetails', { hospital }));
  // The hold needs both focus and an open request: it goes when the page is covered and returns
  // with it, as the answer is still awaited.
  expect(held()).toBeNull();
  await act(async () => goBack());
  expect(held()).toBe('all');

  // What comes next waits for the page.
  const next = jest.fn();
  await act(async () => goTo('HospitalDetails', { hospital }));
  await act(async () => sent[0].end(next, 'Saved'));
  expect(showToast).toHaveBeenCalledWith('Saved');
  expect(next).not.toHaveBeenCalled();
  await act(async () => goBack());
  expect([next.mock.calls.length, held()]).toEqual([1, null]);

  // As a message does that opens a page which lies below.
  await press('Save');
  // The hold stops only steps back, so this way out works at once, even in the first twenty
  // seconds.
  await act(async () => goTo('Home'));
  expect(route()).toBe('Home');
  await act(async () => sent[1].end(next, 'Saved again'));
  expect(showToast).toHaveBeenLastCalledWith('Saved again');
  // Still the one call from the first try: the page is gone, so its next step is dropped and only
  // the news is told.
  expect(next).toHaveBeenCalledTimes(1);
});

test('after twenty seconds only the ways out answer, and tell that it is still open', async () => {
  jest.useFakeTimers();
  await press('Save');
  // The seconds count also while the user looks at another page.
  await act(async () => goTo('HospitalDetails', { hospital }));
  await act(async () => void jest.advanceTimersByTime(19_000));
  await act(async () => goBack());
  // The first goBack uncovers the page, the second is refused: at 19 seconds all ways out are
  // still shut.
  await act(async () => goBack());
  expect(route()).toBe('ContactInformation');

  await act(async () => void jest.advanceTimersByTime(1_000));
  await press('Edit');
  expect(giveUp).not.toHaveBeenCalled();
  for (const leave of [() => press('Close sheet'), () => act(async () => goBack())]) {
    // Cleared for each way out, so that both have to show the toast themselves.
    jest.mocked(showToast).mockClear();
    await leave();
    expect(showToast).toHaveBeenCalledWith(CommonTexts.STILL_SENDING);
  }
  // Only the sheet's close button has called it; Edit stays held even after the twenty seconds.
  expect(giveUp).toHaveBeenCalledTimes(1);
  expect(route()).toBe('Home');
  jest.useRealTimers();
});
