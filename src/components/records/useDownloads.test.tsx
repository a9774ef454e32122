import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import Toast from 'react-native-toast-message';
import { Provider } from 'react-redux';
import { downloadPDF, openDownloadedPdf } from '@/foundation/device/documents';
import { removeDocument } from '@/platform/files';
import { store } from '@/store';
import { resetPersist, setLoggedInInfo } from '@/store/app/persistSlice';
import { useDownloads } from './useDownloads';

jest.mock('@/foundation/device/documents');
jest.mock('@/platform/files');
jest.mock('react-native-toast-message', () => ({ __esModule: true, default: { show: jest.fn() } }));

const arrivals: Record<string, { arrive: (path: string) => void; fail: () => void }> = {};
const find = async () => ({ address: 'https://x.example' });

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(openDownloadedPdf).mockResolvedValue(true);
  jest.mocked(downloadPDF).mockImplementation(
    (_, name) =>
      new Promise((arrive, fail) => {
        arrivals[name] = { arrive, fail: () => fail(new Error('No document')) };
      }),
  );
});

const openScreen = (doneFor?: number) =>
  renderHook(() => useDownloads({ doneFor }), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  }).result;

test('a file comes once, and each line tells of its own', async () => {
  const screen = openScreen();
  const progress = () => [
    screen.current.progressOf('OTR', 'may'),
    screen.current.progressOf('OTR', 'june'),
    screen.current.progressOf('Labs', 'all'),
    screen.current.progressOf('OTR', undefined),
  ];
  await act(async () => {
    screen.current.start('OTR', 'may', { find });
    screen.current.start('OTR', 'june', { find });
    screen.current.start('OTR', undefined, { find });
    screen.current.start('Labs', 'all', { find });
  });
  expect(downloadPDF).toHaveBeenCalledTimes(2);
  expect(progress()).toEqual(['running', undefined, 'running', undefined]);
  // A screen that is made anew meanwhile knows it too.
  expect(openScreen().current.progressOf('OTR', 'may')).toBe('running');

  await act(async () => arrivals.Labs.arrive('labs.pdf'));
  expect(progress()).toEqual(['running', undefined, 'done', undefined]);
  await act(async () => arrivals.OTR.arrive('otr.pdf'));
  expect(progress()).toEqual(['done', undefined, undefined, undefined]);
  expect(openDownloadedPdf).toHaveBeenCalledWith('otr.pdf', 'OTR');

  // What was done before doesn't stand for the next download, which fails.
  await act(async () => void screen.current.start('OTR', 'may', { find }));
  await act(async () => arrivals.OTR.fail());
  expect(progress()).toEqual([undefined, undefined, undefined, undefined]);
  expect(Toast.show).toHaveBeenCalledWith(
    expect.objectContaining({ text1: 'Report download failed!', visibilityTime: 1000 }),
  );
});

test('a line without a document, or of a silent list, ends without a message', async () => {
  const screen = openScreen();
  await act(async () => {
    await screen.current.start('OTR', 'may', { find: async () => undefined });
  });
  await act(async () => void screen.current.start('OTR', 'may', { find, isSilent: true }));
  await act(async () => arrivals.OTR.fail());
  expect(screen.current.progressOf('OTR', 'may')).toBeUndefined();
  expect(Toast.show).not.toHaveBeenCalled();
});

test('a document that comes after its client has left is not shown', async () => {
  store.dispatch(setLoggedInInfo({ USER_INFO: { ClientGuid: 'maya' } }));
  const screen = openScreen();
  await act(async () => void screen.current.start('OTR', 'may', { find }));
  await act(async () => void store.dispatch(resetPersist()));
  expect(screen.current.progressOf('OTR', 'may')).toBeUndefined();
  await act(async () => arrivals.OTR.arrive('otr.pdf'));
  expect(openDownloadedPdf).not.toHaveBeenCalled();
  expect(removeDocument).toHaveBeenCalledWith('otr.pdf');
});
