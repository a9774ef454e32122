import Toast from 'react-native-toast-message';
import { onReturnToApp } from '@/platform/appState';
import { saveCopy } from '@/platform/saveCopy';
import { offerCopy } from './offerCopy';

jest.mock('react-native-toast-message', () => ({ __esModule: true, default: { show: jest.fn() } }));
jest.mock('@/platform/appState');
jest.mock('@/platform/saveCopy');

const shown = () => jest.mocked(Toast.show).mock.lastCall?.[0];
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
  expect(Toast.show).not.toHaveBeenCalled();
  comeBack();
  expect(stop).toHaveBeenCalledTimes(1);

  jest.mocked(saveCopy).mockResolvedValue(true);
  await shown()?.props.onPress();
  expect(saveCopy).toHaveBeenCalledWith('file:///OTR.pdf', 'OTR.pdf');
  expect(shown()?.text1).toBe('OTR.pdf is saved.');

  jest.mocked(saveCopy).mockRejectedValue(new Error('No room'));
  comeBack();
  await shown()?.props.onPress();
  expect(shown()?.text1).toBe('The copy couldn’t be saved.');
});

test('a document that no app shows is offered at once', async () => {
  offerCopy('file:///OTR.pdf', 'OTR', Promise.resolve(false));
  await Promise.resolve();
  expect(shown()?.props.action).toBe('Save a copy');
});
