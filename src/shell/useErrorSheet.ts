import { useEffect, useState } from 'react';
import { adviceOf } from '@/foundation/tables/messages';
import { store } from '@/store';
import { setToast } from '@/store/app/appSlice';

/** The app-wide error sheet follows the store's flag, unless a screen shows failures itself. */
export function useErrorSheet(isOnline: boolean) {
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    const follow = () => {
      const { APP_REDUCER, LOGIN_REDUCER } = store.getState();
      if (!isOnline || APP_REDUCER.APP_IS_UNDER_MAINTENANCE) {
        // Every request fails now, and the whole screen says why. What a failure tells beyond that waits.
        setIsOpen(false);
        if (!adviceOf(APP_REDUCER.TOAST_MESSAGE)) clear();
      } else if (LOGIN_REDUCER.isUpdatePassword || LOGIN_REDUCER.hideErrorMsg) {
        clear();
      } else {
        setIsOpen(APP_REDUCER.SHOW_TOAST);
      }
    };
    // The start may have failed before anything was drawn.
    follow();
    return store.subscribe(follow);
  }, [isOnline]);

  // Also closes a sheet whose message the store has dropped since, because a screen tells failures itself.
  const hide = () => {
    setIsOpen(false);
    clear();
  };

  return { isOpen, hide };
}

function clear() {
  if (store.getState().APP_REDUCER.SHOW_TOAST)
    store.dispatch(setToast({ show: false, message: '' }));
}
