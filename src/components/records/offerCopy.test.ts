import { showToast } from '@/components/overlays/showToast';
import { onReturnToApp } from '@/platform/appState';
import { saveCopy } from '@/platform/saveCopy';
import { offerCopy } from './offerCopy';

jest.mock('@/components/overlays/showToast');
jest.mock('@/platform/appState');
jest.mock('@/platform/saveCopy');

const text = () => jest.mocked(showToast).mock.lastCall?.[0];
const action = () => jest.mocked(showToast).mock.lastCall?.[1]?.action;
const stop = jest.fn();
let comeBack: () => void;

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(onReturnToApp).mockImplementation((listener) => {
    comeBack = listener;
    return stop;
  });
});

test('whoever comes back from a document may keep a copy of it', async () => {
  offerCopy('file:///OTR.pdf', 'OTR', Promise.resolve(true));
  await Promise.resolve();
  expect(showToast).not.toHaveBeenCalled();
  comeBack();
  expect(stop).toHaveBeenCalledTimes(1);

  jest.mocked(saveCopy).mockResolvedValue(true);
  await action()?.onPress();
  expect(saveCopy).toHaveBeenCalledWith('file:///OTR.pdf', 'OTR.pdf');
  expect(text()).toBe('OTR.pdf is saved.');

  jest.mocked(saveCopy).mockRejectedValue(new Error('No room'));
  comeBack();
  await action()?.onPress();
  expect(text()).toBe('The copy couldn’t be saved.');
});

test('a document that no app shows is offered at once', async () => {
  offerCopy('file:///OTR.pdf', 'OTR', Promise.resolve(false));
  await Promise.resolve();
  expect(action()?.title).toBe('Save a copy');
});
