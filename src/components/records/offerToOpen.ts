import { offer } from './offer';

/**
 * Whoever has gone elsewhere is not taken away from there, and takes no document for one of the pet that
 * is in front by now.
 */
export const offerToOpen = (name: string, open: () => void) =>
  offer(`${name}.pdf has been downloaded.`, 'Open', open);
