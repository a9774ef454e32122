import { useEffect } from 'react';
import { announce } from '@/platform/accessibility';

/** Has a text said that has just appeared on the screen, and each one that takes its place. */
export function useAnnouncement(text: string | false | undefined) {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
}
