/*
 * Fills the header of a pet's tab from the store: the name, age and picture, a way back to Home
 * and, where wanted, a camera button. Whenever the tab gets the focus, it also ends a booking that
 * was left open.
 */
import { useFocusEffect } from '@react-navigation/native';
import { IconAssets } from '@/components/assets';
import { endBooking } from '@/components/wizard/endBooking';
import { getAgeByMonths } from '@/foundation/rules/ages';
import { getImage, getPetImageUrl } from '@/foundation/rules/petPictures';
import { leaveTo, useHeaderAction, useOpenPetPage } from '@/navigation';
import { useAppSelector } from '@/store';

interface PetTabOptions {
  /** Begins the test ids. */
  id: string;
  /**
   * Asks for the camera button, which still appears only once the pet is known.
   */
  hasCamera?: boolean;
}

/** A tab of a pet's details: it puts the pet on the cover, and ends what is left of a booking. */
export function usePetTab({ id, hasCamera }: PetTabOptions) {
  const openPetPage = useOpenPetPage();
  const pet = useAppSelector((state) => state.HOME_REDUCER.PetItem);
  const newPhoto = useAppSelector((state) => state.ADDPET_REDUCER.SELECTED_PHOTO);
  // A newly selected photo goes before the pet's stored one. Either may be a plain address or a
  // record with a `uri`; the header is given the address.
  const photo = newPhoto ? getImage(newPhoto, '', true) : getPetImageUrl(pet);

  useHeaderAction({
    left: {
      icon: IconAssets.back,
      label: 'Home',
      hint: 'Tap to go to your pets',
      goTo: () => leaveTo('Home'),
      testId: `${id}/header/left-btn`,
    },
    right:
      hasCamera && pet
        ? {
            icon: IconAssets.cameraIcon,
            label: 'Camera icon',
            hint: 'Tap to update pet’s profile photo.',
            goTo: () => openPetPage('MyPetUpdatePetImage'),
            testId: `${id}/header/right-btn`,
          }
        : undefined,
    name: pet?.Name,
    age: pet?.Birthday && !pet.DeceasedPet ? getAgeByMonths(pet.Birthday) : undefined,
    petImage: typeof photo === 'object' ? photo.uri : photo,
  });

  // Needs a function that stays the same between drawings, as this imported one does; a new one
  // each time would run the effect again.
  useFocusEffect(endBooking);
}
