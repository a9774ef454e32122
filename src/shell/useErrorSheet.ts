import { useEffect, useState } from 'react';
import store from '@/store';
import { setToast } from '@/store/app/appSlice';

/** The app-wide error sheet follows the store's flag, unless a screen shows failures itself. */
export function useErrorSheet() {
  const [isOpen, setIsOpen] = useState(false);

  useEffect(
    () =>
      store.subscribe(() => {
        const { APP_REDUCER, LOGIN_REDUCER } = store.getState();
        const isMuted = LOGIN_REDUCER.isUpdatePassword || LOGIN_REDUCER.hideErrorMsg;
        if (!isMuted) setIsOpen(APP_REDUCER.SHOW_TOAST);
        else if (APP_REDUCER.SHOW_TOAST) clear();
      }),
    [],
  );

  // Also lowers a sheet that was open before it was muted, of which the store knows nothing more.
  const hide = () => {
    setIsOpen(false);
    clear();
  };

  return { isOpen, hide };
}

const clear = () => store.dispatch(setToast({ show: false, message: '' }));
