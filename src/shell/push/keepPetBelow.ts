import { choosePet } from '@/components/pets/choosePet';
import { navigationRef } from '@/navigation';
import { store } from '@/store';
import { setSelectedVisitDetails } from '@/store/records/slice';

const openPages = () => {
  const tab = navigationRef.getRootState()?.routes.find(({ name }) => name === 'PetStack');
  return tab?.state?.routes.map(({ key }) => key) ?? [];
};

/**
 * Opens another pet's page by `open`. Whoever goes back from it finds the pet that was there before, with
 * the visit that was open: the pages below show whichever is the current one.
 */
export function keepPetBelow(open: () => void) {
  const { HOME_REDUCER, MY_PET_REDUCER } = store.getState();
  const below = openPages();
  open();
  const opened = openPages().at(-1);
  if (!HOME_REDUCER.PetItem || below.includes(opened)) return;

  const { PatientGuid } = HOME_REDUCER.PetItem;
  const stop = navigationRef.addListener('state', () => {
    const pages = openPages();
    if (pages.includes(opened)) return;
    stop();
    // Another way out has chosen a pet of its own.
    if (!below.includes(pages.at(-1))) return;
    choosePet(PatientGuid);
    store.dispatch(setSelectedVisitDetails(MY_PET_REDUCER.SELECTED_VISIT));
  });
}
