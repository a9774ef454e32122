import { version } from '@/foundation/identity';
import { MAX_DISPLAY_RATING_POPUP } from '@/foundation/tables/limits';
import { askForReview, canAskForReview } from '@/platform/storeReview';
import { store } from '@/store';
import { setAppVersion, setDisplayedRatingPopUp } from '@/store/app/persistSlice';

/** Asks a happy user to rate the app in its store, a few times for each version. */
export async function askForRating() {
  if (store.getState().PERSIST_REDUCER.APP_VERSION !== version) {
    store.dispatch(setAppVersion(version));
    store.dispatch(setDisplayedRatingPopUp(0));
  }
  const asked = store.getState().PERSIST_REDUCER.DISPLAYED_RATING_POPUP;
  if (asked >= MAX_DISPLAY_RATING_POPUP || !(await canAskForReview())) return;
  if (await askForReview()) store.dispatch(setDisplayedRatingPopUp(asked + 1));
}
