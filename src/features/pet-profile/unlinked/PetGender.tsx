/*
 * Asks for the pet's gender and whether it is spayed, and keeps both answers local until Next is
 * pressed. Then they go to the store in one action and the breed step opens. The card above the
 * questions reads the store, which does not know these answers yet, so it gets the question titles
 * as texts for gender and breed.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { LRVSelection } from '@/components/unlinked/LRVSelection';
import { NextStep } from '@/components/unlinked/NextStep';
import { stepButtons } from '@/components/wizard/stepButtons';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { pxToPercent, tID } from '@/foundation/theme/scaling';
import { useHeaderAction } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { setTellUsAboutPetMore } from '@/store/pet-profile/slice';
import { DescribedPet } from './DescribedPet';
import { QuestionTitle } from './QuestionTitle';
import { useSteps } from './useSteps';

/**
 * Shared by this step's test ids; the card receives it too and adds its own endings for age,
 * gender and breed.
 */
const STEP = 'AddPet/Steps/TellUsAboutYourPet/PetGender';

/** The third step of adding a pet: its gender. */
export default function PetGender() {
  const dispatch = useAppDispatch();
  const doneRoute = useAppSelector((state) => state.SCHEDULE_REDUCER.SCREEN_FOR_ADD_NEW_PET_DONE);
  const { openStep } = useSteps();
  // An empty string means unanswered, for both questions. Next needs both, so choosing a gender
  // alone leaves it disabled. Since the state starts empty on each mount, answers stored earlier
  // are not preselected.
  const [gender, setGender] = useState('');
  const [isSpayed, setIsSpayed] = useState('');

  // Both header buttons are used here, unlike in the species step, which takes only the right one.
  useHeaderAction(stepButtons({ testID: `${STEP}/header`, testIDEnd: '-btn', closeTo: doneRoute }));

  // Stores the answers before opening the next step, because the card there is given no gender
  // text and takes the gender from the store. Opening first could show that card with the old
  // value.
  const proceed = () => {
    fireAnalyticEvent('AddPet_Step3');
    dispatch(setTellUsAboutPetMore({ gender, isSpayed }));
    openStep('WhatBreed');
  };

  return (
    <WizardPage
      testID={tID('pet-gender/scroll-view')}
      foot={
        <NextStep
          step={[3, 6]}
          enabled={gender !== '' && isSpayed !== ''}
          testID={`${STEP}/screen/next-btn`}
          onPress={proceed}
        />
      }
    >
      <DescribedPet gender={AddPetTexts.GENDER_TITLE} breed={AddPetTexts.BREED} testID={STEP} />
      <View>
        <QuestionTitle testID={`${STEP}/gender-txt`}>{AddPetTexts.GENDER_TITLE}</QuestionTitle>
        <LRVSelection
          data={AddPetTexts.GENDER_DATA}
          selectedData={gender}
          onSelect={({ value }) => setGender(value)}
          width={pxToPercent(90)}
          flex-jc="flex-start"
          testID={tID(`${STEP}/gender-btn`)}
        />
      </View>
      <View>
        <QuestionTitle testID={`${STEP}/spayed-txt`}>{AddPetTexts.SPAYED_TITLE}</QuestionTitle>
        <LRVSelection
          data={AddPetTexts.SPAYED}
          selectedData={isSpayed}
          onSelect={({ value }) => setIsSpayed(value)}
          width={pxToPercent(90)}
          flex-jc="flex-start"
          testID={tID(`${STEP}/spayed-btn`)}
        />
      </View>
    </WizardPage>
  );
}
