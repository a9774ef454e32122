/*
 * Shows the pet as described so far and lets the user give it a photo, which is optional.
 * PhotoButton writes the photo to the store; the card and the title of the foot button both follow
 * from there, so the parts share no state on this screen.
 */
import { useEffect } from 'react';
import { NextStep } from '@/components/unlinked/NextStep';
import { stepButtons } from '@/components/wizard/stepButtons';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { useHeaderAction } from '@/navigation';
import { useAppSelector } from '@/store';
import { DescribedPet } from './DescribedPet';
import { PhotoButton } from './PhotoButton';
import { useSteps } from './useSteps';

/** The fifth step of adding a pet: its photo. */
export default function UpdatePetImage() {
  const doneRoute = useAppSelector((state) => state.SCHEDULE_REDUCER.SCREEN_FOR_ADD_NEW_PET_DONE);
  // Yields a boolean, so it changes when the first photo arrives and not when one photo replaces
  // another. It only switches the title between SKIP and NEXT; the button is enabled either way.
  const hasPhoto = useAppSelector((state) => state.ADDPET_REDUCER.SELECTED_PHOTO !== '');
  const { openStep } = useSteps();

  useHeaderAction(
    stepButtons({
      testID: 'AddPet/Steps/UpdatePetImage/header',
      testIDEnd: '-btn',
      closeTo: doneRoute,
    }),
  );

  // The empty dependency list ties the event to mounting, so choosing a photo, which renders the
  // screen again, does not repeat it.
  useEffect(() => {
    fireAnalyticEvent('addpet_step5');
  }, []);

  const proceed = () => {
    fireAnalyticEvent('addpet_skip_photo');
    openStep('YourPets');
  };

  return (
    <WizardPage
      foot={
        <NextStep
          step={[5, 6]}
          title={hasPhoto ? AddPetTexts.NEXT : AddPetTexts.SKIP}
          enabled
          testID="AddPet/Steps/TellUsAboutYourPet/PetDetails/next-btn"
          onPress={proceed}
        />
      }
    >
      <DescribedPet
        breedTestID="AddPet/Steps/TellUsAboutYourPet/YourPets/bredd-txt"
        testID="AddPet/Steps/TellUsAboutYourPet/WhatBreed"
      />
      <PhotoButton />
    </WizardPage>
  );
}
