import { useEffect } from 'react';
import { IconAssets } from '@/components/assets';
import { IconButton } from '@/components/core/IconButton';
import { LRVButton } from '@/components/core/LRVButton';
import type { NewPet } from '@/components/pet-form/petFacts';
import { NO_ANSWERS } from '@/components/pet-form/petFacts';
import { NextStep } from '@/components/unlinked/NextStep';
import { stepButtons } from '@/components/wizard/stepButtons';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { tID } from '@/foundation/theme/scaling';
import { goTo, useHeaderAction } from '@/navigation';
import { ask } from '@/platform/alert';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { initSetSpecies } from '@/store/pet-profile/requests';
import {
  forgetPet,
  NO_BREED,
  setBreedDetails,
  setSelectedPhoto,
  setTellUsAboutPetMore,
  type AddPetState,
} from '@/store/pet-profile/slice';
import { useAddPet } from '../add/useAddPet';
import { DescribedPet } from './DescribedPet';
import { useSteps } from './useSteps';

const STEP = 'AddPet/Steps/TellUsAboutYourPet/YourPets';

/** The last step of adding a pet: a look at it. */
export default function YourPetsScreen() {
  const dispatch = useAppDispatch();
  const doneRoute = useAppSelector((state) => state.SCHEDULE_REDUCER.SCREEN_FOR_ADD_NEW_PET_DONE);
  const isDescribed = useAppSelector(
    (state) => state.ADDPET_REDUCER.TELL_US_ABOUT_PET.PET_DETAILS.name !== '',
  );
  const { openStep, startOver } = useSteps();
  const [isAdding, addPet] = useAddPet(() => {
    fireAnalyticEvent('addpet_complete');
    // Going back to this page must not add the pet once more.
    dispatch(forgetPet());
    goTo(doneRoute);
  });

  useHeaderAction(stepButtons({ testID: `${STEP}/header`, testIDEnd: '-btn', closeTo: doneRoute }));

  useEffect(() => {
    fireAnalyticEvent('addpet_step6');
    // The next pet needs the list of species anew.
    dispatch(initSetSpecies());
  }, [dispatch]);

  const removePet = () => {
    dispatch(setTellUsAboutPetMore({ gender: '', isSpayed: '' }));
    dispatch(setBreedDetails({ BREED_DETAILS: NO_BREED }));
    dispatch(setSelectedPhoto({ SELECTED_PHOTO: '' }));
    openStep('DeletedPet');
  };

  const askToRemove = () =>
    ask({
      title: '',
      message: 'Are you sure you want to remove this pet?',
      buttons: [
        { text: 'Delete', style: 'destructive', onPress: removePet },
        { text: 'Cancel', style: 'cancel' },
      ],
      cancelable: false,
    });

  const addAnother = () => {
    dispatch(forgetPet());
    startOver();
  };

  return (
    <WizardPage
      foot={
        <NextStep
          step={[6, 6]}
          title={AddPetTexts.DONE}
          enabled={isDescribed}
          isWaiting={isAdding}
          testID={`${STEP}/screen/Addnewpetnext-btn`}
          onPress={() => addPet(describedPet(store.getState().ADDPET_REDUCER))}
        />
      }
    >
      <DescribedPet breedTestID={`${STEP}/bredd-txt`} testID={STEP}>
        <IconButton
          icon={IconAssets.ic_delete}
          size={24}
          disabled={isAdding}
          accessibilityLabel="Delete"
          accessibilityHint="Tap here to remove this pet"
          testID={tID(`${STEP}/breedImageDelete-btn`)}
          iconTestID={tID(`${STEP}/breedimage-img`)}
          onPress={askToRemove}
        />
      </DescribedPet>
      <LRVButton
        type="borderedGrayWithOrangeText"
        title={AddPetTexts.ADD_ANOTHER_PET}
        iconSrc={IconAssets.ic_add_orange}
        iconPosition="left"
        disabled={isAdding}
        testID={tID(`${STEP}/AddPet-btn`)}
        onPress={addAnother}
      />
    </WizardPage>
  );
}

/** What the steps before have put into the store. */
function describedPet({ SELECTED_SPECIES, SELECTED_PHOTO, ...pet }: AddPetState): NewPet {
  const { MORE, PET_DETAILS, BREED_DETAILS } = pet.TELL_US_ABOUT_PET;
  return {
    ...NO_ANSWERS,
    ...MORE,
    petName: PET_DETAILS.name,
    petWeight: PET_DETAILS.weight,
    petColor: PET_DETAILS.color,
    petBirthday: PET_DETAILS.birthday,
    species: SELECTED_SPECIES,
    breed: BREED_DETAILS.breedName,
    breedId: Number(BREED_DETAILS.breedId),
    isMixedBreed: BREED_DETAILS.mixedBreed,
    photo: SELECTED_PHOTO,
  };
}
