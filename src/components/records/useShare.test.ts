import { act, renderHook } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';
import { SharePDF } from '@/foundation/device/documents';
import { useShare } from './useShare';

jest.mock('@/foundation/device/documents');
jest.mock('react-native-toast-message', () => ({ __esModule: true, default: { show: jest.fn() } }));

const find = async () => ({ address: 'https://x.example' });

test('two taps share once, and a failure leaves the way free', async () => {
  const { result } = renderHook(() => useShare());
  let fail = () => {};
  jest
    .mocked(SharePDF)
    .mockImplementationOnce(
      () => new Promise((_, reject) => (fail = () => reject(new Error('No document')))),
    );
  await act(async () => {
    result.current.share('Max', find);
    result.current.share('Max', find);
  });
  expect(SharePDF).toHaveBeenCalledTimes(1);
  expect(result.current.isSharing).toBe(true);

  await act(async () => fail());
  expect(Toast.show).toHaveBeenCalledWith(
    expect.objectContaining({ text1: 'Report download failed!' }),
  );
  expect(result.current.isSharing).toBe(false);

  await act(() => result.current.share('Max', find));
  expect(SharePDF).toHaveBeenCalledTimes(2);
  expect(result.current.isSharing).toBe(false);
});
