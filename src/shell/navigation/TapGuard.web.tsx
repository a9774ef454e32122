import { useEffect, type PropsWithChildren } from 'react';
import { pageInFront } from './pageInFront';

/** The same in a browser, which presses by clicks and counts itself which of them belong together. */
export function TapGuard({ children }: PropsWithChildren) {
  useEffect(() => {
    let page = pageInFront();
    const isStray = ({ detail }: MouseEvent) => detail > 1 && page !== pageInFront();
    // Else a double click would mark all texts of the page that has just opened.
    const keepUnmarked = (press: MouseEvent) => isStray(press) && press.preventDefault();
    const stopStray = (click: MouseEvent) => {
      if (isStray(click)) {
        click.stopPropagation();
        // The name of a top tab is a link: the browser would load the app anew.
        click.preventDefault();
      }
      page = pageInFront();
    };
    window.addEventListener('mousedown', keepUnmarked, true);
    window.addEventListener('click', stopStray, true);
    return () => {
      window.removeEventListener('mousedown', keepUnmarked, true);
      window.removeEventListener('click', stopStray, true);
    };
  }, []);

  return children;
}
