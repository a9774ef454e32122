import { useEffect, useState } from 'react';
import { announce } from '@/platform/accessibility';

export interface Toast {
  text: string;
  /** "top" keeps clear of the buttons at the page's end. */
  position: 'top' | 'bottom';
  /** What can be done about it. */
  action?: { title: string; onPress: () => void };
}

interface ToastOptions extends Partial<Omit<Toast, 'text'>> {
  /** In milliseconds. */
  showsFor?: number;
}

type Place = (toast?: Toast) => void;

/** Where a toast can be drawn, the highest last: the app itself, then each modal that opens over it. */
const places: Place[] = [];
let shown: Toast | undefined;
let timer: ReturnType<typeof setTimeout>;

const draw = () => places.forEach((show, index) => show(places[index + 1] ? undefined : shown));

/** Says something in passing, above everything that is open. */
export function showToast(
  text: string,
  { position = 'bottom', action, showsFor = 3000 }: ToastOptions = {},
) {
  shown = { text, position, action };
  announce(action ? `${text} ${action.title}` : text);
  clearTimeout(timer);
  timer = setTimeout(hideToast, showsFor);
  draw();
}

export function hideToast() {
  clearTimeout(timer);
  shown = undefined;
  draw();
}

/** The toast to draw here. When the sheet that shows it closes, the page below goes on showing it. */
export function useToast() {
  const [toast, setToast] = useState<Toast>();
  useEffect(() => {
    places.push(setToast);
    draw();
    return () => {
      places.splice(places.indexOf(setToast), 1);
      draw();
    };
  }, []);
  return toast;
}
