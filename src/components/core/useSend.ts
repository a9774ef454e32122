import { useFocusEffect, useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { hideToast, showToast } from '@/components/overlays/showToast';
import { useUnfinished } from '@/navigation/unfinished';
import { useHold } from './useHold';

/**
 * Ends the sending. What comes `next`, a step back for one, waits until the page is in front; whoever
 * has gone elsewhere reads the `news`.
 */
export type End = (next?: () => void, news?: string) => void;

type Send<Values extends unknown[]> = (end: End, ...values: Values) => void;

/**
 * Sends something from a page, once at a time, and tells whether it is on its way:
 *
 *     const [isSaving, save] = useSend((end, changes: Changes) => {
 *       dispatch(updateClientInfo({ ...changes, onAPISuccess: () => end(showSaved), onAPIFail: () => end() }));
 *     });
 *
 * While the page is in front it is held until the answer is there. The button takes `isWaiting`.
 */
export function useSend<Values extends unknown[]>(send: Send<Values>) {
  const navigation = useNavigation();
  const isInFront = useIsFocused();
  const { isSending, isAnswered, goOn, start } = useOnce(send, isInFront);
  const isWaiting = isSending && !isAnswered;
  useHold(isWaiting);
  // What was typed on the page is still needed if the request fails.
  useUnfinished(isWaiting);
  useFocusEffect(goOn);

  const startInFront = (...values: Values) => {
    // The second half of a double tap, while the next page slides in.
    if (!navigation.isFocused()) return;
    Keyboard.dismiss();
    start(...values);
  };
  return [isSending, startInFront] as const;
}

/** The same for a control that holds no page while it waits, such as a card's button. */
export function useSendInPassing<Values extends unknown[]>(send: Send<Values>) {
  const { isSending, goOn, start } = useOnce(send);
  useEffect(goOn, [goOn]);
  return [isSending, start] as const;
}

function useOnce<Values extends unknown[]>(send: Send<Values>, isInFront = true) {
  const underWay = useRef<End>(undefined);
  const isThere = useRef(false);
  /** The latest try; once its answer is there, with what comes next. */
  const [run, setRun] = useState<{ next?: () => void }>();

  useEffect(() => {
    isThere.current = isInFront;
    return () => {
      isThere.current = false;
    };
  }, [isInFront]);

  const start = (...values: Values) => {
    // The second tap comes before anything is drawn.
    if (underWay.current) return;
    const end: End = (next, news) => {
      // An answer that comes twice must not end the next try.
      if (underWay.current !== end) return;
      underWay.current = undefined;
      setRun(next && { next });
      if (news && !isThere.current) showToast(news);
    };
    underWay.current = end;
    // The toast about the last try goes.
    hideToast();
    setRun({});
    send(end, ...values);
  };

  const goOn = useCallback(() => {
    if (!run?.next) return;
    // The toast that was shown while the request was on its way goes.
    hideToast();
    setRun(undefined);
    run.next();
  }, [run]);

  return { isSending: !!run, isAnswered: !!run?.next, goOn, start };
}
