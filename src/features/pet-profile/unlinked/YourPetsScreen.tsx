import { useEffect } from 'react';
import { ActivityIndicator } from 'react-native';
import { IconAssets } from '@/components/assets';
import { IconButton } from '@/components/core/IconButton';
import { LRVButton } from '@/components/core/LRVButton';
import { NextStep } from '@/components/unlinked/NextStep';
import { stepButtons } from '@/components/wizard/stepButtons';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo, useHeaderAction } from '@/navigation';
import { ask } from '@/platform/alert';
import { useAppDispatch, useAppSelector } from '@/store';
import { initSetSpecies } from '@/store/pet-profile/requests';
import {
  forgetPet,
  NO_BREED,
  setBreedDetails,
  setSelectedPhoto,
  setTellUsAboutPetMore,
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
  const { isAdding, addPet } = useAddPet(() => {
    fireAnalyticEvent('addpet_complete');
    // Who comes back here finds nothing to add once more.
    dispatch(forgetPet());
    goTo(doneRoute);
  });

  useHeaderAction(stepButtons({ testID: `${STEP}/header`, testIDEnd: '-btn', closeTo: doneRoute }));

  useEffect(() => {
    fireAnalyticEvent('addpet_step6');
    // For the next pet.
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
          enabled={isDescribed && !isAdding}
          testID={`${STEP}/screen/Addnewpetnext-btn`}
          onPress={addPet}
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
      {isAdding && (
        <ActivityIndicator
          size="large"
          color={Theme.colors.background.orange}
          accessibilityLabel="Adding your pet"
        />
      )}
    </WizardPage>
  );
}
