import { showToast } from '@/components/overlays/showToast';
import { CLIENT_CONSENT_TEXTS } from '@/foundation/tables/texts/CLIENT_CONSENT_TEXTS';

/** Says that something has to be tried again, clear of the buttons at the page's end. */
export const showVisitFailure = () =>
  showToast(CLIENT_CONSENT_TEXTS.API_FAILURE_MESSAGE, { position: 'top' });
