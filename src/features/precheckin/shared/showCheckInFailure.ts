import { showToast } from '@/components/overlays/showToast';
import { constants } from '@/foundation/tables/messages';

/** Says that something has to be tried again, clear of the button at the page's end. */
export function showCheckInFailure(
  visibilityTime: number,
  message: string = constants.TOAST_MESSAGE,
) {
  showToast(message, { position: 'top', showsFor: visibilityTime });
}
