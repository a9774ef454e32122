/*
 * Decides which pages the current pet's menu offers and what choosing one does. The sections are
 * filtered anew whenever the hook runs, so they follow the pet in the store.
 */
import { useRoute } from '@react-navigation/native';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { MY_PET_TEXTS, type PetPage } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { useOpenPetPage } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import type { PetItem } from '@/store/home/types';
import { initFilterAction } from '@/store/records/requests';

/** The current pet's pages in their sections, and the way to one of them. */
export function usePetPages() {
  const dispatch = useAppDispatch();
  const openPetPage = useOpenPetPage();
  const { name } = useRoute();
  const pet = useAppSelector((state) => state.HOME_REDUCER.PetItem);

  const openPage = ({ link, id, fireAnalyticEventTag }: PetPage) => {
    fireAnalyticEvent(fireAnalyticEventTag);
    // The event is sent by now, so choosing the page that is already open is counted but neither
    // clears a filter nor navigates.
    if (name === link) return;
    // Comes before the navigation. Pages without an `id` leave the filters alone.
    if (id) dispatch(initFilterAction({ action: 'clear', id }));
    openPetPage(link, { referer: id });
  };

  return { sections: sectionsOf(pet), openPage };
}

/** Only dogs are boarded and groomed, and only a wellness plan is billed. */
export function sectionsOf(pet: PetItem | null | undefined) {
  // Without a pet both conditional kinds of page are hidden, and the others stay.
  const isFor = ({ id, type }: PetPage) => {
    if (id === RecordCategoryId.BoarderAndGroomer) return pet?.PetInformation?.Species === 'Canine';
    return type !== 'billing' || pet?.IsVWP;
  };
  // A section stays in the list even if the filter empties it.
  return MY_PET_TEXTS.PET_DETAILS_SECTIONS.map(({ header, data }) => ({
    header,
    data: data.filter(isFor),
  }));
}
