import { useIsFocused, useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { showToast } from '@/components/overlays/showToast';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { PATIENCE } from '@/platform/timeLimit';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { setHeld } from '@/store/app/appSlice';

/**
 * Holds a page while it is in front and waits for an answer. Nothing on it can be changed or given up until
 * then; its ways out answer after a while: the header's, the phone's own, and those of an open sheet.
 */
export function useHold(isWaiting: boolean) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isHeld = useIsFocused() && isWaiting;
  const isLate = useIsLate(isWaiting);

  useEffect(() => {
    if (!isHeld) return;
    dispatch(setHeld(isLate ? 'page' : 'all'));
    return () => void dispatch(setHeld(null));
  }, [dispatch, isHeld, isLate]);

  usePreventRemove(isHeld, ({ data: { action } }) => {
    // Only a step back is stopped: a push message may always lead to another page.
    const isStepBack = ['GO_BACK', 'POP'].includes(action.type);
    if (mayLeave(isStepBack)) navigation.dispatch(action);
  });
}

/** Whether the answer takes too long to keep the user waiting; time on another page counts, too. */
function useIsLate(isWaiting: boolean) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => {
      clearTimeout(timer);
      setIsLate(false);
    };
  }, [isWaiting]);
  return isLate;
}

/** Whether the page in front is held: for whatever stands on it. */
export const useIsHeld = () => useAppSelector((state) => state.APP_REDUCER.HELD !== null);

/** Whether the ways out of the page in front are held, too: for the header's buttons. */
export const useIsShut = () => useAppSelector((state) => state.APP_REDUCER.HELD === 'all');

/** Whether a page may be left, or a sheet closed, by now. Who goes without an answer is told so. */
export function mayLeave(isStepBack = true) {
  const { HELD } = store.getState().APP_REDUCER;
  if (HELD === 'all' && isStepBack) return false;
  if (HELD) showToast(CommonTexts.STILL_SENDING);
  return true;
}
