import { useIsFocused, useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { hideToast, showToast } from '@/components/overlays/showToast';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { useAppDispatch, useAppSelector } from '@/store';
import { setHeldPage } from '@/store/app/appSlice';

/** Ends the sending; what comes next, a step back for one, runs as soon as the page is free for it. */
export type End = (next?: () => void) => void;

type Send<Values extends unknown[]> = (end: End, ...values: Values) => void;

/** Nobody is kept on a page for longer, in milliseconds. The store remembers what is still open. */
const HOLDS_FOR = 20_000;

/**
 * Sends something from a page, once at a time, and tells whether it is on its way:
 *
 *     const [isSaving, save] = useSend((end, changes: Changes) => {
 *       dispatch(updateClientInfo({ ...changes, onAPISuccess: () => end(showSaved), onAPIFail: () => end() }));
 *     });
 *
 * The page is held meanwhile: no way leads back, its header doesn't answer. The button takes `isWaiting`,
 * and a question about unsaved changes waits.
 */
export function useSend<Values extends unknown[]>(send: Send<Values>) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { key } = useRoute();
  const isInFront = useIsFocused();
  const { isSending, start, next } = useOnce(send);
  const [hasWaitedLong, setHasWaitedLong] = useState(false);
  const isHeld = isSending && !hasWaitedLong;
  usePreventRemove(isHeld, () => undefined);

  useEffect(() => {
    if (!isSending) return;
    const timer = setTimeout(() => setHasWaitedLong(true), HOLDS_FOR);
    return () => {
      clearTimeout(timer);
      setHasWaitedLong(false);
    };
  }, [isSending]);

  useEffect(() => {
    // A message's page above it is free.
    if (!isHeld || !isInFront) return;
    dispatch(setHeldPage(key));
    return () => void dispatch(setHeldPage(''));
  }, [dispatch, isHeld, isInFront, key]);

  useEffect(() => {
    if (!isSending || !hasWaitedLong) return;
    return navigation.addListener('beforeRemove', () => showToast(CommonTexts.STILL_SENDING));
  }, [isSending, hasWaitedLong, navigation]);

  // After the hold has heard that it is over.
  useEffect(() => void next?.(), [next]);

  const startInFront = (...values: Values) => {
    // The second half of a double tap, while the next page slides in.
    if (!navigation.isFocused()) return;
    Keyboard.dismiss();
    start(...values);
  };
  return [isSending, startInFront] as const;
}

/** Whether the page in front is held: nothing on it can be given up. */
export const useIsHeld = () => useAppSelector((state) => state.APP_REDUCER.HELD_PAGE !== '');

/** The same for what holds nothing but itself, such as a card's button. */
export function useSendInPassing<Values extends unknown[]>(send: Send<Values>) {
  const { isSending, start, next } = useOnce(send);
  useEffect(() => void next?.(), [next]);
  return [isSending, start] as const;
}

function useOnce<Values extends unknown[]>(send: Send<Values>) {
  const underWay = useRef<End>(undefined);
  const [run, setRun] = useState<{ isSending: boolean; next?: () => void }>({ isSending: false });

  const start = (...values: Values) => {
    // The second tap comes before anything is drawn.
    if (underWay.current) return;
    const end: End = (next) => {
      // Told twice, it would end the next try.
      if (underWay.current !== end) return;
      underWay.current = undefined;
      // A function of its own each time: the same step may follow twice.
      setRun({ isSending: false, next: next && (() => next()) });
    };
    underWay.current = end;
    // What was said of the last try.
    hideToast();
    setRun({ isSending: true });
    send(end, ...values);
  };
  return { ...run, start };
}
