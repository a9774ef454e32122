import { useEffect, useRef } from 'react';
import { announce } from '@/platform/accessibility';

/** Has a text said that has just appeared on the screen, and each one that takes its place. */
export function useAnnouncement(text: string | false | undefined) {
  useEffect(() => {
    if (text) announce(text);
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
