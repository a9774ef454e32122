import { useEffect, useRef } from 'react';
import { announce } from '@/platform/accessibility';

/**
 * Has a text said that has just appeared on the screen, and each one that takes its place. What goes
 * before anybody has seen it isn't said.
 */
export function useAnnouncement(text: string | false | undefined) {
  useEffect(() => {
    if (!text) return;
    const timer = setTimeout(announce, 0, text);
    return () => clearTimeout(timer);
  }, [text]);
}

/** Has a text said when it takes the place of another one, such as the answer just chosen. */
export function useAnnouncedChange(text: string) {
  const last = useRef(text);
  useEffect(() => {
    if (text && text !== last.current) announce(text);
    last.current = text;
  }, [text]);
}
