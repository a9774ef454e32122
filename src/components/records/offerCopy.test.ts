/*
 * Checks when a copy of a document is offered and what is said after saving. The toast and the
 * platform calls are mocked while `offerCopy` runs for real, so the tests read the offer from the
 * last toast and press its action themselves.
 */
import { showToast } from '@/components/overlays/showToast';
import { hasScreenReader } from '@/platform/accessibility';
import { onReturnToApp } from '@/platform/appState';
import { saveCopy } from '@/platform/saveCopy';
import { offerCopy } from './offerCopy';

jest.mock('@/components/overlays/showToast');
jest.mock('@/platform/accessibility');
jest.mock('@/platform/appState');
jest.mock('@/platform/saveCopy');

const offer = () => jest.mocked(showToast).mock.lastCall?.[1];
const text = () => jest.mocked(showToast).mock.lastCall?.[0];
const action = () => offer()?.action;
/**
 * Resolves after the pending promise callbacks have run, so the offer has had time to appear.
 */
const settle = () => new Promise(setImmediate);
const stop = jest.fn();
let comeBack: () => void;

beforeEach(() => {
  jest.clearAllMocks();
  // Keeps the listener, so that a test can play the return to the app by calling `comeBack`.
  jest.mocked(onReturnToApp).mockImplementation((listener) => {
    comeBack = listener;
    return stop;
  });
});

test('whoever comes back from a document may keep a copy of it', async () => {
  offerCopy('file:///OTR.pdf', 'OTR', Promise.resolve(true));
  await settle();
  expect(showToast).not.toHaveBeenCalled();
  comeBack();
  await settle();
  expect(stop).toHaveBeenCalledTimes(1);

  jest.mocked(saveCopy).mockResolvedValue(true);
  await action()?.onPress();
  expect(saveCopy).toHaveBeenCalledWith('file:///OTR.pdf', 'OTR.pdf');
  expect(text()).toBe('OTR.pdf is saved.');

  // The mocked `stop` removes nothing, so `comeBack` can make a second offer, this time with a
  // save that fails.
  jest.mocked(saveCopy).mockRejectedValue(new Error('No room'));
  comeBack();
  await settle();
  await action()?.onPress();
  expect(text()).toBe('The copy couldn’t be saved.');
});

test('a document that no app shows is offered at once, and for longer to whoever listens', async () => {
  jest.mocked(hasScreenReader).mockResolvedValue(true);
  // False means that nothing showed the document, so the offer comes without `comeBack`.
  offerCopy('file:///OTR.pdf', 'OTR', Promise.resolve(false));
  await settle();
  expect(offer()).toMatchObject({ showsFor: 60_000, action: { title: 'Save a copy' } });
});
