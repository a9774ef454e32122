/*
 * Asks for the pet's breed and whether it is mixed, keeping both in the store from the moment they
 * are chosen. The screen has two faces, switched by isSearching: the question itself and the
 * searchable list of breeds. Tapping the field opens the list; a pick or the header's back button
 * returns to the question. Entering the step clears the breed, and leaving it forwards clears the
 * photo.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { useLowerEdge } from '@/components/containers/useLowerEdge';
import { LRVButton } from '@/components/core/LRVButton';
import { LRVSelection } from '@/components/unlinked/LRVSelection';
import { NextStep } from '@/components/unlinked/NextStep';
import { stepButtons } from '@/components/wizard/stepButtons';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { column } from '@/foundation/theme/column';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useHeaderAction } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { NO_BREED, setBreedDetails, setSelectedPhoto } from '@/store/pet-profile/slice';
import type { BreedDetails } from '@/store/pet-profile/types';
import { BreedSearch } from './BreedSearch';
import { DescribedPet } from './DescribedPet';
import { QuestionTitle } from './QuestionTitle';
import { ShowBreedInput } from './ShowBreedInput';
import { useSteps } from './useSteps';

const STEP = 'AddPet/Steps/TellUsAboutYourPet/WhatBreed';

/** The fourth step of adding a pet: its breed. */
export default function WhatBreed() {
  const dispatch = useAppDispatch();
  const doneRoute = useAppSelector((state) => state.SCHEDULE_REDUCER.SCREEN_FOR_ADD_NEW_PET_DONE);
  // Read from the store and not copied to local state, so the choice survives the switch between
  // the two faces.
  const breed = useAppSelector((state) => state.ADDPET_REDUCER.TELL_US_ABOUT_PET.BREED_DETAILS);
  const [isSearching, setIsSearching] = useState(false);
  const { openStep } = useSteps();
  const paddingBottom = useLowerEdge();
  // Decides whether Next is enabled and whether the name with its cancel button or the search
  // field is shown. The mixed-breed box does not count: ticking it alone leaves Next disabled.
  const isChosen = breed.breedId !== '';

  // Lays the changes over the current breed, since the action replaces the whole of BREED_DETAILS.
  // Ticking the box thus keeps name and id, and picking a breed keeps a tick that was set before.
  const save = (changes: Partial<BreedDetails>) =>
    dispatch(setBreedDetails({ BREED_DETAILS: { ...breed, ...changes } }));

  // Runs once after mounting, as dispatch keeps its identity, so a breed left from an earlier pet
  // is dropped. It dispatches NO_BREED directly: going through save would tie the effect to the
  // current breed and clear every new choice at once.
  useEffect(() => {
    dispatch(setBreedDetails({ BREED_DETAILS: NO_BREED }));
  }, [dispatch]);

  useHeaderAction(
    stepButtons({
      testID: `${STEP}/header`,
      testIDEnd: '-btn',
      // With the list open, this closes it and returns undefined, so the user stays in this step.
      // The value 'back' is returned only from the question itself.
      backTo: () => (isSearching ? setIsSearching(false) : 'back'),
      closeTo: doneRoute,
    }),
  );

  // The photo is emptied before the photo step opens, so that step starts with SKIP and the add
  // button. Coming back here and pressing Next again therefore drops a photo chosen in between.
  const proceed = () => {
    fireAnalyticEvent('AddPet_Step4');
    dispatch(setSelectedPhoto({ SELECTED_PHOTO: '' }));
    openStep('UpdatePetImage');
  };

  // Stands below all the hooks, so both faces call the same ones in the same order. The list is
  // returned outside WizardPage and has to bring its own column, padding and lower edge.
  if (isSearching) {
    return (
      <View style={[styles.search, { paddingBottom }]}>
        <BreedSearch
          isNeverEmpty
          testID={`${STEP}/search-btn`}
          onPick={({ Name, Identity }) => {
            // Renames the record's fields to those of the stored breed: Name becomes breedName and
            // Identity becomes breedId.
            save({ breedName: Name, breedId: Identity });
            // Unmounts BreedSearch and its search text with it, so the next opening begins with
            // the full list.
            setIsSearching(false);
          }}
        />
        <NextStep step={[4, 6]} enabled={false} testID={`${STEP}/screen/next-btn1`} />
      </View>
    );
  }

  return (
    <WizardPage
      foot={
        <NextStep
          step={[4, 6]}
          enabled={isChosen}
          testID={`${STEP}/screen/next-btn`}
          onPress={proceed}
        />
      }
    >
      <DescribedPet breed={AddPetTexts.BREED} testID={STEP} />
      <View>
        <QuestionTitle>{AddPetTexts.BREED}</QuestionTitle>
        {isChosen ? (
          <View style={styles.chosen}>
            <TextView size={15} color={Theme.colors.text.secondary} style={styles.name}>
              {breed.breedName}
            </TextView>
            <LRVButton
              type="noBorderOrange"
              title={AddPetTexts.CANCEL}
              iconSrc={IconAssets.close}
              iconPosition="left"
              iconSize="small"
              accessibilityHint="Tap here to cancel the selected breed"
              testID={tID(`${STEP}/breedNameCancel-btn`)}
              onPress={() => save(NO_BREED)}
            />
          </View>
        ) : (
          <ShowBreedInput
            placeholder={AddPetTexts.ENTER_BREED}
            breedDetails={breed}
            onTapped={() => setIsSearching(true)}
          />
        )}
      </View>
      <LRVSelection
        type="CheckBox"
        data={AddPetTexts.MIXED_BREED}
        checkBoxLabel="Mixed breed"
        selectedData={breed.mixedBreed}
        onSelect={() => save({ mixedBreed: !breed.mixedBreed })}
        testID={tID(`${STEP}/isMixedBreed-btn`)}
      />
    </WizardPage>
  );
}

/**
 * The search face needs flex: 1 to fill the screen, which gives the list inside a bounded height
 * to scroll in. The chosen row repeats the measures of the field in ShowBreedInput, so the page
 * does not jump when one replaces the other.
 */
const styles = StyleSheet.create({
  search: {
    ...column,
    flex: 1,
    gap: 16,
    padding: 20,
    backgroundColor: Theme.colors.background.secondary,
  },
  chosen: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Theme.colors.text.inputBoxBorderGray,
  },
  name: { flex: 1 },
});
