import { useEffect, useRef } from 'react';
import { announce } from '@/platform/accessibility';

/**
 * Has a screen reader say a text when it appears on the screen or changes, unless it is gone again at
 * once.
 */
export function useAnnouncement(text: string | false | undefined) {
  useEffect(() => {
    if (!text) return;
    const timer = setTimeout(announce, 0, text);
    return () => clearTimeout(timer);
  }, [text]);
}

/** Has a screen reader say a text only when it changes, such as the answer just chosen. */
export function useAnnouncedChange(text: string) {
  const last = useRef(text);
  useEffect(() => {
    if (text && text !== last.current) announce(text);
    last.current = text;
  }, [text]);
}
