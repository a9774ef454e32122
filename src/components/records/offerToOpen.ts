import { offer } from '@/components/overlays/offer';

/**
 * Offers the document instead of opening it: the user may be on another page by now, even on another pet's,
 * and would take the document for that pet's.
 */
export const offerToOpen = (name: string, open: () => void) =>
  offer(`${name}.pdf has been downloaded.`, 'Open', open);
