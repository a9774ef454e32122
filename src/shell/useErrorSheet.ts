import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/store';
import { setToast } from '@/store/app/appSlice';

const CLEARED = { show: false, message: '' };

/** The app-wide error sheet follows the store's flag, unless a screen shows failures itself. */
export function useErrorSheet() {
  const dispatch = useAppDispatch();
  const isRaised = useAppSelector((state) => state.APP_REDUCER.SHOW_TOAST);
  const isMuted = useAppSelector(
    ({ LOGIN_REDUCER }) => LOGIN_REDUCER.isUpdatePassword || LOGIN_REDUCER.hideErrorMsg,
  );
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    if (!isMuted) setIsOpen(isRaised);
    else if (isRaised) dispatch(setToast(CLEARED));
  }, [isRaised, isMuted, dispatch]);

  const hide = () => {
    setIsOpen(false);
    dispatch(setToast(CLEARED));
  };

  return { isOpen, hide };
}
