/*
 * Collects the details of a new pet on a single page and sends them off. Typed and selected
 * answers live in the form, while species, photo and breed come from the store, where other
 * screens and PhotoButton put them. Submitting copies the answers to the store and passes
 * everything to addPet; on success the review opens, the store's breed and photo are cleared and
 * the form is replaced by an empty one. The outer component exists for that last step.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useReducer, useState } from 'react';
import { View } from 'react-native';
import { useForm } from '@/components/forms/useForm';
import { FieldError } from '@/components/inputs/field/FieldError';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { NO_ANSWERS, petFactsSchema } from '@/components/pet-form/petFacts';
import { LRVPetCard } from '@/components/pets/LRVPetCard';
import { LRVDatePicker } from '@/components/unlinked/LRVDatePicker';
import { LRVSelection } from '@/components/unlinked/LRVSelection';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { stepButtons } from '@/components/wizard/stepButtons';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { addDays, formatDate, readDate } from '@/foundation/rules/dates';
import { getImage } from '@/foundation/rules/petPictures';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { tID } from '@/foundation/theme/scaling';
import { goTo, useHeaderAction } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import {
  NO_BREED,
  setBreedDetails,
  setPetDetails,
  setSelectedPhoto,
  setTellUsAboutPetMore,
} from '@/store/pet-profile/slice';
import { useAddPet } from '../add/useAddPet';
import { PhotoButton } from './PhotoButton';
import { QuestionTitle } from './QuestionTitle';
import { ShowBreedInput } from './ShowBreedInput';

/**
 * The test ids of the questions hang directly on this path, those of the text fields and buttons
 * on the longer one below.
 */
const STEPS = 'AddPet/Steps/TellUsAboutYourPet';
const STEP = `${STEPS}/PetDetails`;

/** The second step of adding a pet: all about it. Each pet begins with an empty form. */
export default function PetDetailsInfoScreen() {
  // The count serves as the key of NewPet. Going from 0 to 1 makes React drop the old instance and
  // mount another, which resets the form, the progress of adding and isBreedAsked together,
  // without clearing them one by one.
  const [count, startOver] = useReducer((pets: number) => pets + 1, 0);
  return <NewPet key={count} onAdded={startOver} />;
}

/**
 * These three take out every character that is not allowed and keep the rest in order. Spaces go
 * as well: "dark brown" becomes "darkbrown" here.
 */
const onlyLetters = (typed: string) => typed.replace(/[^A-Za-z]/g, '');
/**
 * For the weight: "12 kg" becomes "12", and text without a digit becomes empty. This holds for
 * pasted text too, which a number pad alone would not stop.
 */
const onlyDigits = (typed: string) => typed.replace(/\D/g, '');
/**
 * For the name: "Max 2" becomes "Max2". Letters outside A to Z, such as "é", are dropped as well.
 */
const lettersAndDigits = (typed: string) => typed.replace(/[^A-Za-z\d]/g, '');

function NewPet({ onAdded }: { onAdded: () => void }) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const species = useAppSelector((state) => state.ADDPET_REDUCER.SELECTED_SPECIES);
  const photo = useAppSelector((state) => state.ADDPET_REDUCER.SELECTED_PHOTO);
  const breed = useAppSelector((state) => state.ADDPET_REDUCER.TELL_US_ABOUT_PET.BREED_DETAILS);
  const closeRoute = useCloseRoute();
  // Turns true at the first tap on the breed field, so the message about a missing breed does not
  // greet the user on an untouched form.
  const [isBreedAsked, setIsBreedAsked] = useState(false);
  // An empty breedId is the mark for no breed; the mixed-breed box appears only once there is one.
  const isBreedChosen = breed.breedId !== '';

  // Runs after the pet was added. The review receives the pet and patientID as route parameters,
  // so clearing the store right afterwards takes nothing from it. The selected species is not
  // cleared here, so the next empty form still has it.
  const [isAdding, addPet] = useAddPet((pet, patientID) => {
    goTo('ReviewPet', { pet, patientID });
    dispatch(setBreedDetails({ BREED_DETAILS: NO_BREED }));
    dispatch(setSelectedPhoto({ SELECTED_PHOTO: '' }));
    onAdded();
  });

  // Breed, species and photo are not form fields, so isValid says nothing about them.
  const { values, isValid, field, messageOf, setValue, touch, submit } = useForm({
    initialValues: NO_ANSWERS,
    schema: petFactsSchema,
    onSubmit(answers) {
      const { gender, isSpayed, petName, petBirthday, petWeight, petColor } = answers;
      const PET_DETAILS = {
        name: petName,
        birthday: petBirthday,
        weight: petWeight,
        color: petColor,
        gender,
        isSpayed,
        breedDetails: breed,
      };
      // Gender and isSpayed are stored twice, by this action and again within PET_DETAILS below; a
      // change to either answer has to reach both.
      dispatch(setTellUsAboutPetMore({ gender, isSpayed }));
      dispatch(setPetDetails({ PET_DETAILS }));
      // Built from the answers and this render's values, not read back from the store: the
      // dispatches above do not change the constants this function has already captured. The
      // store's breed is flattened on the way, with breedId turned into a number.
      addPet({
        ...answers,
        breed: breed.breedName,
        breedId: Number(breed.breedId),
        isMixedBreed: breed.mixedBreed,
        species,
        photo,
      });
    },
  });

  // An empty Description means that no species is selected. The same test hides the pet card above
  // the form, so its picture is never looked up with an empty name.
  const isComplete = isValid && species.Description !== '';

  useHeaderAction(stepButtons({ testID: `${STEP}/header`, closeTo: closeRoute }));

  useEffect(() => {
    fireAnalyticEvent('addpet_step2');
  }, [isFocused]);

  // Spreads the current breed first, because the action takes the full details; sending mixedBreed
  // alone would lose the name and id.
  const toggleMixed = () =>
    dispatch(setBreedDetails({ BREED_DETAILS: { ...breed, mixedBreed: !breed.mixedBreed } }));

  return (
    <WizardPage
      testID="petdetails/scroll-view"
      foot={
        <ContinueButton
          title={AddPetTexts.NEXT}
          enabled={isComplete}
          isWaiting={isAdding}
          accessibilityHint={isComplete ? 'Tap to add your pet' : 'disabled'}
          testID={tID(`${STEP}/nextbtn`)}
          onPress={submit}
        />
      }
    >
      {species.Description !== '' && (
        <LRVPetCard
          source={getImage(photo, species.Description.toLowerCase(), true)}
          breed={species.Description}
          w={100}
          h={100}
          isRoundedImage
        />
      )}
      <PhotoButton />
      <LRVTextInput
        {...field('petName', lettersAndDigits)}
        placeholder={AddPetTexts.ENTER_PET_NAME}
        maxLength={30}
        returnKeyType="next"
        testID={tID(`${STEP}/petName`)}
      />
      <LRVDatePicker
        type="textinput"
        // A birthday in the future counts as none.
        date={readDate(values.petBirthday) ?? addDays(new Date(), 1)}
        onSelect={(date) => setValue('petBirthday', formatDate(date, 'slashDay'))}
        onCancel={() => touch('petBirthday')}
        errorMessage={messageOf('petBirthday')}
        testID={tID(`${STEP}/petbirthday`)}
      />
      <View>
        <QuestionTitle testID={`${STEPS}/PetGender/gender-txt`}>
          {AddPetTexts.GENDER_TITLE}
        </QuestionTitle>
        <LRVSelection
          type="Radio"
          data={AddPetTexts.GENDER_DATA}
          selectedData={values.gender}
          onSelect={({ value }) => setValue('gender', value)}
          testID={tID(`${STEPS}/PetGender/gender-btn`)}
        />
      </View>
      <View>
        <QuestionTitle testID={tID(`${STEPS}/WhatBreed/breedName-txt`)}>
          {AddPetTexts.BREED}
        </QuestionTitle>
        <ShowBreedInput
          breedDetails={breed}
          onTapped={() => {
            // Set before leaving, so a user who comes back without a breed finds the error under
            // the field. A chosen breed hides it again, with no need to reset the flag.
            setIsBreedAsked(true);
            goTo('WhatBreedModal');
          }}
        />
        {isBreedChosen && (
          <LRVSelection
            type="CheckBox"
            data={AddPetTexts.MIXED_BREED}
            checkBoxLabel="Mixed breed"
            selectedData={breed.mixedBreed}
            onSelect={toggleMixed}
            testID={tID(`${STEPS}/WhatBreed/isMixedBreed-btn`)}
          />
        )}
        {isBreedAsked && !isBreedChosen && (
          <FieldError testID={tID('breed/field/error-txt')}>
            {AddPetTexts.FIELD_REQUIRED}
          </FieldError>
        )}
      </View>
      <View>
        <QuestionTitle testID={`${STEPS}/PetGender/spayed-txt`}>
          {AddPetTexts.SPAYED_TITLE}
        </QuestionTitle>
        <LRVSelection
          type="Radio"
          data={AddPetTexts.SPAYED}
          selectedData={values.isSpayed}
          onSelect={({ value }) => setValue('isSpayed', value)}
          testID={tID(`${STEPS}/PetGender/spayed-btn`)}
        />
      </View>
      <LRVTextInput
        {...field('petWeight', onlyDigits)}
        placeholder={AddPetTexts.ENTER_PET_WEIGHT}
        keyboardType="number-pad"
        isSuffix
        maxLength={4}
        returnKeyType="next"
        testID={tID(`${STEP}/petWeight`)}
      />
      <LRVTextInput
        {...field('petColor', onlyLetters)}
        placeholder={AddPetTexts.ENTER_PET_COLOR}
        maxLength={20}
        returnKeyType="done"
        testID={tID(`${STEP}/petColor`)}
      />
    </WizardPage>
  );
}

/** Where the cross leads: out of the booking that a pet was missing in, or back to where it began. */
function useCloseRoute() {
  // Works on three routes of the schedule state. Unless adding a pet is to end at
  // 'WhoAreWeScheduling', the close route set for adding pets is used as it stands.
  const schedule = useAppSelector((state) => state.SCHEDULE_REDUCER);
  if (schedule.SCREEN_FOR_ADD_NEW_PET_DONE !== 'WhoAreWeScheduling') {
    return schedule.SCREEN_FOR_ADD_NEW_PET_CLOSE;
  }
  // Reached only when adding ends at 'WhoAreWeScheduling'. A booking with SCREEN_ON_CLOSE
  // 'HospitalDetails' is sent to 'Home', while any other value, say 'Home' itself, is returned
  // unchanged.
  return schedule.SCREEN_ON_CLOSE === 'HospitalDetails' ? 'Home' : schedule.SCREEN_ON_CLOSE;
}
