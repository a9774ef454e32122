import { act, renderHook } from '@testing-library/react-native';
import { constants, UNSURE } from '@/foundation/tables/messages';
import { store } from '@/store';
import { setToast } from '@/store/app/appSlice';
import { setHideErrorMsg } from '@/store/signin/slice';
import { useErrorSheet } from './useErrorSheet';

const fail = (message: string = constants.TOAST_MESSAGE) =>
  store.dispatch(setToast({ show: true, message }));

test('shows a failure from before the first drawing, and closes also while it is muted', () => {
  fail();
  const { result, rerender } = renderHook(useErrorSheet, { initialProps: true });
  expect(result.current.isOpen).toBe(true);

  act(() => void store.dispatch(setHideErrorMsg(true)));
  act(() => result.current.hide());
  expect(result.current.isOpen).toBe(false);

  act(() => void fail());
  expect(result.current.isOpen).toBe(false);
  expect(store.getState().APP_REDUCER.SHOW_TOAST).toBe(false);

  act(() => void store.dispatch(setHideErrorMsg(false)));
  act(() => void fail());
  expect(result.current.isOpen).toBe(true);
  // The offline page tells why requests fail: when it has gone, the sheet doesn't repeat that.
  rerender(false);
  act(() => void fail());
  rerender(true);
  expect(result.current.isOpen).toBe(false);

  // Whether a change was made can't be read from the offline page: the sheet tells it afterwards.
  rerender(false);
  act(() => void fail(UNSURE.PHOTO));
  expect(result.current.isOpen).toBe(false);
  rerender(true);
  expect(result.current.isOpen).toBe(true);
});
