import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ContextType, PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { showToast } from '@/components/overlays/showToast';
import { downloadPDF, openDownloadedPdf } from '@/foundation/device/documents';
import { removeDocument } from '@/platform/files';
import { HttpError } from '@/platform/http';
import { store } from '@/store';
import { resetPersist, setLoggedInInfo } from '@/store/app/persistSlice';
import { useDownloads } from './useDownloads';

jest.mock('@/foundation/device/documents');
jest.mock('@/platform/files');
jest.mock('@/components/overlays/showToast');

interface Arrival {
  arrive: (path: string) => void;
  fail: (error?: Error) => void;
}

/** The latest of each name. */
const arrivals: Record<string, Arrival> = {};
const find = async () => ({ address: 'https://x.example' });

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(openDownloadedPdf).mockResolvedValue(true);
  jest.mocked(downloadPDF).mockImplementation(
    (_, name) =>
      new Promise((arrive, fail) => {
        arrivals[name] = { arrive, fail: (error = new Error('No document')) => fail(error) };
      }),
  );
});

type Page = ContextType<typeof NavigationContext>;

const openScreen = (doneFor?: number, page?: Page) =>
  renderHook(() => useDownloads({ doneFor }), {
    wrapper: ({ children }: PropsWithChildren) => (
      <Provider store={store}>
        <NavigationContext value={page}>{children}</NavigationContext>
      </Provider>
    ),
  }).result;

test('a document comes once, and each line tells of its own', async () => {
  const screen = openScreen();
  const progress = () => [
    screen.current.progressOf('OTR', 'may'),
    screen.current.progressOf('OTR', 'june'),
    screen.current.progressOf('Labs', 'all'),
    screen.current.progressOf('OTR', undefined),
  ];
  await act(async () => {
    screen.current.start('OTR', 'june', { find });
    screen.current.start('OTR', 'may', { find });
    screen.current.start('OTR', 'may', { find });
    screen.current.start('OTR', undefined, { find });
    screen.current.start('Labs', 'all', { find });
  });
  expect(downloadPDF).toHaveBeenCalledTimes(3);
  expect(progress()).toEqual(['running', 'running', 'running', undefined]);
  // A screen that is made anew meanwhile knows it too.
  expect(openScreen().current.progressOf('OTR', 'may')).toBe('running');

  await act(async () => arrivals.Labs.arrive('labs.pdf'));
  expect(progress()).toEqual(['running', 'running', 'done', undefined]);
  await act(async () => arrivals.OTR.arrive('otr.pdf'));
  expect(progress()).toEqual(['done', 'running', undefined, undefined]);
  expect(openDownloadedPdf).toHaveBeenCalledWith('otr.pdf', 'OTR');

  // The next download fails: the mark "done" of the one before must be gone.
  await act(async () => void screen.current.start('OTR', 'may', { find }));
  await act(async () => arrivals.OTR.fail());
  expect(progress()).toEqual([undefined, 'running', undefined, undefined]);
  expect(showToast).toHaveBeenCalledWith(
    'Report download failed!',
    expect.objectContaining({ showsFor: 1000 }),
  );
});

test('a line without a document ends without a message', async () => {
  const screen = openScreen();
  await act(async () => {
    await screen.current.start('OTR', 'may', { find: async () => undefined });
  });
  expect(screen.current.progressOf('OTR', 'may')).toBeUndefined();
  expect(showToast).not.toHaveBeenCalled();
});

test('a document that comes after its page was left opens on demand', async () => {
  const screen = openScreen(undefined, { isFocused: () => false } as Page);
  await act(async () => void screen.current.start('OTR', 'may', { find }));
  await act(async () => arrivals.OTR.arrive('otr.pdf'));
  expect(openDownloadedPdf).not.toHaveBeenCalled();
  const [text, options] = jest.mocked(showToast).mock.lastCall!;
  expect(text).toBe('OTR.pdf has been downloaded.');
  options?.action?.onPress();
  expect(openDownloadedPdf).toHaveBeenCalledWith('otr.pdf', 'OTR');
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

test.each([
  ['asked for with the sign-in', { address: 'https://x.example', headers: { Key: 'k' } }, true],
  ['whose address holds it', { address: 'https://x.example/?accessToken=secret' }, true],
  ['that lies elsewhere', { address: 'https://elsewhere.example' }, false],
])('a document %s is refused: the sign-in has ended: %j %s', async (_, document, hasEnded) => {
  store.dispatch(setLoggedInInfo({ USER_INFO: { ClientGuid: 'maya', access_token: 'secret' } }));
  const screen = openScreen();
  await act(async () => void screen.current.start('OTR', 'may', { find: async () => document }));
  await act(async () => arrivals.OTR.fail(new HttpError({ status: 401, message: 'Refused' })));
  expect(store.getState().PERSIST_REDUCER.USER_INFO === null).toBe(hasEnded);
  expect(showToast).toHaveBeenCalledTimes(hasEnded ? 0 : 1);
});
