import { useEffect, useState } from 'react';
import { openPet } from '@/components/pets/openPet';
import { TouchableView } from '@/foundation/primitives';
import { yearsOld } from '@/foundation/rules/ages';
import { getPetImageUrl } from '@/foundation/rules/petPictures';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { tID } from '@/foundation/theme/scaling';
import { useAppDispatch, useAppSelector } from '@/store';
import { setShowArchived } from '@/store/home/slice';
import { Confirmation } from './Confirmation';
import { PetSummary } from './PetSummary';

/** Says that the open pet was archived, or brought back. */
export function PetArchived() {
  const dispatch = useAppDispatch();
  const pet = useAppSelector((state) => state.HOME_REDUCER.PetItem);
  // `showArchived` may have followed a list of pets that came while the last sheet closed.
  const [isRestored] = useState(!pet?.HidePet);

  // Whichever way the user leaves, the pet's pages show it where it is now.
  useEffect(() => {
    dispatch(setShowArchived(!isRestored));
  }, [dispatch, isRestored]);

  if (!pet) return null;
  const { Breed: breed, Gender: gender, SpeciesDescription: species } = pet.PetInformation ?? {};
  const spoken = ['Pet Profile photo', pet.Name, breed, gender, `· ${yearsOld(pet.Birthday)}`];

  return (
    <Confirmation
      title={
        isRestored
          ? 'Your pet has been unarchived.'
          : `Your pet ${AddPetTexts.ARCHIVED_CONFIRMATION}`
      }
      finishTitle="Back to my pets"
    >
      <TouchableView
        accessibilityRole="button"
        accessibilityLabel={spoken.filter(Boolean).join(', ')}
        accessibilityHint="Tap to navigate to the Pet overview screen"
        testID={tID('review/pet/back-btn')}
        onPress={() => openPet(pet.PatientGuid)}
      >
        <PetSummary
          photo={getPetImageUrl(pet)}
          species={species}
          name={pet.Name}
          breed={breed}
          gender={gender}
          birthday={pet.Birthday}
          isArchived={isRestored}
          hasPlan={pet.IsVWP}
          hasAccessPlan={pet.IsVWP && pet.IsLorvaneAccessPlan}
        />
      </TouchableView>
    </Confirmation>
  );
}
