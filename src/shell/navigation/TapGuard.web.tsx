import { useEffect, type PropsWithChildren } from 'react';
import { pageInFront } from './pageInFront';

/** As on phones; a browser presses by clicks, and tells itself which belong together. */
export function TapGuard({ children }: PropsWithChildren) {
  useEffect(() => {
    let page = pageInFront();
    const stopStray = (click: MouseEvent) => {
      const before = page;
      page = pageInFront();
      if (click.detail > 1 && page !== before) click.stopPropagation();
    };
    window.addEventListener('click', stopStray, true);
    return () => window.removeEventListener('click', stopStray, true);
  }, []);

  return children;
}
