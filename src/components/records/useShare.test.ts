import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ContextType, type PropsWithChildren } from 'react';
import { showToast } from '@/components/overlays/showToast';
import { fetchPDF, SharePDF } from '@/foundation/device/documents';
import { removeDocument } from '@/platform/files';
import { store } from '@/store';
import { resetPersist, setLoggedInInfo } from '@/store/app/persistSlice';
import { useShare } from './useShare';

jest.mock('@/foundation/device/documents');
jest.mock('@/platform/files');
jest.mock('@/components/overlays/showToast');

const find = async () => ({ address: 'https://x.example' });

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(fetchPDF).mockResolvedValue('max.pdf');
});

test('two taps share once, and a failure leaves the way free', async () => {
  const { result } = renderHook(() => useShare());
  let fail = () => {};
  jest
    .mocked(fetchPDF)
    .mockImplementationOnce(
      () => new Promise((_, reject) => (fail = () => reject(new Error('No document')))),
    );
  await act(async () => {
    result.current.share('Max', find);
    result.current.share('Max', find);
  });
  expect(fetchPDF).toHaveBeenCalledTimes(1);
  expect(result.current.isSharing).toBe(true);

  await act(async () => fail());
  expect(showToast).toHaveBeenCalledWith('Report download failed!', expect.anything());
  expect(result.current.isSharing).toBe(false);

  await act(() => result.current.share('Max', find));
  expect(SharePDF).toHaveBeenCalledWith('max.pdf', 'Max');
  expect(result.current.isSharing).toBe(false);
});

test('a record that comes after its page was left is not offered over the next one', async () => {
  const page = { isFocused: () => false } as ContextType<typeof NavigationContext>;
  const wrapper = ({ children }: PropsWithChildren) =>
    createElement(NavigationContext, { value: page }, children);
  const { result } = renderHook(() => useShare(), { wrapper });
  await act(() => result.current.share('Max', find));
  expect(SharePDF).not.toHaveBeenCalled();
  expect(result.current.isSharing).toBe(false);
});

test('a record that comes after its client has left is not shared', async () => {
  store.dispatch(setLoggedInInfo({ USER_INFO: { ClientGuid: 'maya' } }));
  const { result } = renderHook(() => useShare());
  let arrive: (path: string) => void = () => {};
  jest.mocked(fetchPDF).mockImplementationOnce(() => new Promise((resolve) => (arrive = resolve)));
  await act(async () => void result.current.share('Max', find));
  store.dispatch(resetPersist());
  await act(async () => arrive('max.pdf'));
  expect(SharePDF).not.toHaveBeenCalled();
  expect(removeDocument).toHaveBeenCalledWith('max.pdf');
});
