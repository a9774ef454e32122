import { showToast } from '@/components/overlays/showToast';
import { constants } from '@/foundation/tables/messages';
import { store } from '@/store';
import { setToast } from '@/store/app/appSlice';

/**
 * Says that something has to be tried again, clear of the button at the page's end and in place of the
 * sheet that tells of any refused request.
 */
export function showCheckInFailure(
  visibilityTime: number,
  message: string = constants.TOAST_MESSAGE,
) {
  store.dispatch(setToast({ show: false, message: '' }));
  showToast(message, { position: 'top', showsFor: visibilityTime });
}
