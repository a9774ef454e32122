/*
 * Shows the form for a new pet on one page, with the answers in one useForm state while most of
 * them are given in sheets. Pressing a row opens the sheet of that name, and the sheet's choice
 * comes back through answer, which stores it and closes the sheet. Submitting hands the values and
 * the species record to useAddPet; once the pet is added, the page opens ReviewPet and begins
 * again with an empty form. One useSheet state serves the rows, the photo, the tips and the exit
 * question, so they share a single current sheet.
 */
import { useReducer, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Held } from '@/components/core/Held';
import { useLoad } from '@/components/core/useLoad';
import { useMayBeDone } from '@/components/core/useMayBeDone';
import { useAskToLeave } from '@/components/forms/useAskToLeave';
import { useForm } from '@/components/forms/useForm';
import { LRVScheduleList } from '@/components/inputs/LRVScheduleList';
import { ExitModal } from '@/components/overlays/ExitModal';
import { useSheet } from '@/components/overlays/useSheet';
import { NO_ANSWERS, petFactsSchema } from '@/components/pet-form/petFacts';
import { PetFactSheets } from '@/components/pet-form/PetFactSheets';
import { PetNameField } from '@/components/pet-form/PetNameField';
import { PetNameTips } from '@/components/pet-form/PetNameTips';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { findSpeciesPictures, getImage } from '@/foundation/rules/petPictures';
import { API_URLS } from '@/foundation/tables/endpoints';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { tID } from '@/foundation/theme/scaling';
import { goBack, goTo, useHeaderAction } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { initSetBreeds, initSetSpecies, whichPet } from '@/store/pet-profile/requests';
import type { BreedRecord } from '@/store/scheduling/types';
import { LRVAddMyPet } from '../photo/LRVAddMyPet';
import { PhotoSheet } from '../photo/PhotoSheet';
import { withPhotoAccess } from '../photo/pickPhoto';
import { addPetRows } from './addPetRows';
import { BreedModal } from './BreedModal';
import { SkipButton } from './SkipButton';
import { labelOf, SpiecesModal } from './SpiecesModal';
import { useAddPet } from './useAddPet';

/** Has a client add pets. Each begins with an empty form. */
export default function AddPet() {
  // The count serves as a key only. Raising it makes React drop the old NewPet and mount another,
  // so the answers, the skipped photo and the pet of an earlier try inside useAddPet all start
  // afresh.
  const [count, startOver] = useReducer((pets: number) => pets + 1, 0);
  return <NewPet key={count} onAdded={startOver} />;
}

/**
 * A breedId of 0 goes with an empty breed: chooseSpecies puts both back to these values.
 */
const EMPTY = { ...NO_ANSWERS, breedId: 0, photo: '' };

function NewPet({ onAdded }: { onAdded: () => void }) {
  const dispatch = useAppDispatch();
  const allSpecies = useAppSelector((state) => state.ADDPET_REDUCER.SPECIES);
  const [speciesProgress, loadSpecies] = useLoad((onSuccess, onFailed) => {
    dispatch(initSetSpecies({ onSuccess, onFailed }));
  });
  const [breedsProgress, loadBreeds] = useLoad((onSuccess, onFailed) => {
    dispatch(initSetBreeds({ onSuccess, onFailed, isQuiet: true }));
  });
  /** The item type of a row, "photo", "tips" or "exit". */
  const { sheet, openSheet, closeSheet, afterSheet } = useSheet<string>();
  // Stays set after its sheet has closed. This keeps the error for a missing species in sight
  // until a species is chosen or another row is pressed.
  const [pressedRow, setPressedRow] = useState('');
  const [isPhotoSkipped, setIsPhotoSkipped] = useState(false);

  const { values, errors, isValid, isChanged, field, setValue, setValues, submit } = useForm({
    initialValues: EMPTY,
    schema: petFactsSchema,
    // The form holds only the label of the species, so the record is added here, and without one
    // nothing is sent. The constant is declared further down, which works because this callback
    // runs on submit, after the render has reached it.
    onSubmit: (pet) => species && addPet({ ...pet, petName: pet.petName.trim(), species }),
  });
  // The pet comes back as it was saved: its photo is empty when the upload failed, so no photo
  // event is fired then. onAdded comes last because its new key unmounts this form.
  const [isAdding, addPet, triedPet] = useAddPet((pet, patientID) => {
    if (pet.photo) fireAnalyticEvent('Add_My_Pet_Upload_Photo');
    fireAnalyticEvent('Add_my_Pet');
    goTo('ReviewPet', { pet, patientID });
    onAdded();
  });

  // While the photo of an added pet is still on its way, nobody is told that nothing was saved.
  const mayBeAdded = useMayBeDone(API_URLS.ADD_PET, triedPet ?? whichPet(values)) || isAdding;

  // Changed answers are asked about before the page is left, but not while the pet is being added.
  const letGo = useAskToLeave(!isAdding && isChanged, () => openSheet('exit'));

  const { photo } = values;
  // Looked up by label at each render. It is undefined until a species is chosen, and also while
  // the list is empty.
  const species = allSpecies.find((each) => labelOf(each) === values.selectedSpecies);
  const pictures = species && findSpeciesPictures(species.Description);
  // The breed is checked besides the schema: choosing a species empties it, and the button then
  // stays disabled until a breed is picked again.
  const canAdd = isValid && values.breed !== '';
  // Only this one message reaches the name field as a refusal; any other error of the name isn't
  // passed on.
  const hasBadName = errors.petName === AddPetTexts.INVALID_PET_NAME;

  useHeaderAction({
    left: {
      icon: IconAssets.ic_blue_back_arrow,
      goTo: 'back',
      testId: tID('AddPet/Steps/TellUsAboutYourPet/PetDetails/header/left'),
      label: 'Back',
      hint: 'Tap to go to previous screen.',
    },
    right: {
      icon: IconAssets.close,
      // The cross opens the exit question even when nothing has been filled in, unlike the guard
      // above, which needs a change.
      goTo: () => {
        fireAnalyticEvent('Exit_Confirmation_Close_Icon');
        openSheet('exit');
      },
      testId: tID('AddPet/Steps/TellUsAboutYourPet/PetDetails/header/right'),
      label: 'Close',
      hint: 'Tap to close the screen.',
    },
  });

  // The row is remembered before anything can return. With an empty form, pressing "breed" sets
  // pressedRow to "breed" and opens no sheet, and addPetRows then puts "Select a species" on the
  // species row.
  const pressRow = (itemType: string) => {
    setPressedRow(itemType);
    if (itemType === 'breed' && !species) return;
    // Without any species in the store, pressing the row tries the load again, so a failed one
    // doesn't leave the sheet empty for good.
    if (itemType === 'species' && allSpecies.length === 0) loadSpecies();
    openSheet(itemType);
  };

  const answer = (answers: Partial<typeof EMPTY>) => {
    setValues(answers);
    closeSheet();
  };

  // A breed belongs to one species, so the breed, its id and the mixed mark are cleared together
  // with the change. Nothing compares the new label with the old one: picking the same species
  // again clears them too.
  const chooseSpecies = (selectedSpecies: string) => {
    loadBreeds();
    answer({ selectedSpecies, breed: '', breedId: 0, isMixedBreed: false });
  };

  const chooseBreed = ({ Name, Identity }: BreedRecord, isMixedBreed: boolean) => {
    fireAnalyticEvent('AddPet_Step4');
    answer({ breed: Name, breedId: Identity, isMixedBreed });
  };

  // With a breed already chosen, the mark completes the answer and the sheet closes. Without one
  // it stays open, so that the breed can still be picked.
  const toggleMixed = (isMixedBreed: boolean) => {
    setValue('isMixedBreed', isMixedBreed);
    if (values.breed) closeSheet();
  };

  // The event is fired before access is asked for, while the sheet opens only when withPhotoAccess
  // calls back.
  const askForPhoto = () => {
    fireAnalyticEvent('Add_A_Photo');
    withPhotoAccess(() => openSheet('photo'));
  };

  // Runs for the skip button and for closing the sheet alike. A photo chosen earlier is kept; only
  // without one does the species' drawing take its place.
  const skipPhoto = () => {
    closeSheet();
    if (!photo) setIsPhotoSkipped(true);
  };

  return (
    <WizardPage
      title={AddPetTexts.CREATEPETPROFILE}
      testID={tID('petdetails/scroll-view')}
      // Once all is told, the button is in sight: nobody has to look for it below the photo, which may be left out.
      isFootFixed={canAdd}
      foot={
        <ContinueButton
          title="Add my pet"
          enabled={canAdd}
          isWaiting={isAdding}
          accessibilityLabel="Add my Pet"
          accessibilityHint="Tap to add your pet"
          testID={tID('addpet/addpetConfirm-btn')}
          onPress={submit}
        />
      }
    >
      <Held style={styles.fields}>
        <PetNameField
          label="Pet name"
          {...field('petName')}
          placeholder={AddPetTexts.ENTER_PET_NAME}
          refusal={hasBadName && AddPetTexts.INVALID_PET_NAME}
          setValues={setValues}
          onTips={() => openSheet('tips')}
          accessibilityLbl="Pet name. Text field"
          accessibilityHintText="enter your pet’s name"
          accessibilityLblImage="info icon."
          accessibilityHintImage="Tap to open 'Pet name tips' sheet"
          testID={tID('AddPet/textInput/petName')}
        />
        <View>
          <LRVScheduleList
            list={addPetRows(values, pictures?.icon, pressedRow === 'breed' && !species)}
            profileItem={pressedRow}
            onItemPress={({ itemType }) => pressRow(itemType)}
          />
        </View>
        <LRVAddMyPet
          source={photo ? getImage(photo, '', true) : isPhotoSkipped ? pictures?.image : undefined}
          onPress={askForPhoto}
        />
      </Held>

      <SpiecesModal
        visible={sheet === 'species'}
        onClose={closeSheet}
        species={allSpecies}
        progress={speciesProgress}
        onRetry={loadSpecies}
        chosen={values.selectedSpecies}
        onChoose={chooseSpecies}
      />
      <BreedModal
        visible={sheet === 'breed'}
        onClose={closeSheet}
        speciesId={species?.Identity}
        progress={breedsProgress}
        onRetry={loadBreeds}
        breed={values.breed}
        isMixed={values.isMixedBreed}
        onPick={chooseBreed}
        onToggleMixed={toggleMixed}
      />
      <PetFactSheets
        sheet={sheet}
        onClose={closeSheet}
        answers={values}
        onAnswer={answer}
        minColorLength={2}
        genderHint={(gender) => `Tap to select ${gender.toLowerCase()} as gender`}
        testIDs={{
          gender: 'genderData-list',
          color: tID('AddPet/textInput/Weight'),
          birthday: tID('calendar-confirm-btn'),
        }}
      />
      <PhotoSheet
        visible={sheet === 'photo'}
        onClose={skipPhoto}
        onPick={(picked) => answer({ photo: picked ?? photo })}
      >
        <SkipButton
          onPress={() => {
            // Fired here rather than in skipPhoto, so that merely closing the sheet isn't counted
            // as a press of the button.
            fireAnalyticEvent('Add_My_Pet_Skip_Photo');
            skipPhoto();
          }}
        />
      </PhotoSheet>
      <PetNameTips
        visible={sheet === 'tips'}
        onClose={closeSheet}
        tips={[AddPetTexts.PETTIPSONE, AddPetTexts.PETTIPSTWO]}
        testID={tID('addpet/petInst/got-it')}
      />
      <ExitModal
        status={sheet === 'exit'}
        title={AddPetTexts.EXITTITLE}
        description={mayBeAdded ? AddPetTexts.EXIT_MAY_BE_ADDED : AddPetTexts.EXITDECS}
        leftBtnLable="No, continue"
        rightBtnLable="Yes, exit"
        onClose={() => {
          fireAnalyticEvent('Exit_Confirmation_No_Continue');
          closeSheet();
        }}
        onClickable={() => {
          fireAnalyticEvent('Exit_Confirmation_Yes_Exit');
          // The guard has to be released before goBack, or leaving would be questioned once more.
          // goBack itself is left to afterSheet instead of running while the exit sheet is still
          // open.
          letGo();
          closeSheet();
          afterSheet(goBack);
        }}
      />
    </WizardPage>
  );
}

const styles = StyleSheet.create({ fields: { gap: 12 } });
