import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { useLoad } from '@/components/core/useLoad';
import { useForm } from '@/components/forms/useForm';
import { LRVScheduleList } from '@/components/inputs/LRVScheduleList';
import { useSheet } from '@/components/overlays/useSheet';
import { petFactsSchema, type PetAnswers } from '@/components/pet-form/petFacts';
import { PetFactSheets } from '@/components/pet-form/PetFactSheets';
import { PetNameField } from '@/components/pet-form/PetNameField';
import { PetNameTips } from '@/components/pet-form/PetNameTips';
import { AskBeforeExit } from '@/components/wizard/AskBeforeExit';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { continueHint } from '@/components/wizard/continueHint';
import { ExitQuestion } from '@/components/wizard/ExitQuestion';
import { keepPetDraft, petDraft } from '@/components/wizard/petDraft';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TellAboutPetTexts } from '@/foundation/tables/texts/TellAboutPetTexts';
import { wizardProgress } from '@/foundation/tables/wizardProgress';
import { tID } from '@/foundation/theme/scaling';
import { goBack, goTo, leaveTo, useHeaderAction } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { initSetBreedsAndSpecies } from '@/store/scheduling/requests';
import {
  setAboutPetMore,
  setAboutPetSpecies,
  setSelectedAppointmentType,
  setSelectedReasonsForVisit,
} from '@/store/scheduling/slice';
import type { GuestPet } from '@/store/scheduling/types';
import { BreedModal } from './BreedModal';
import { guestRows } from './guestRows';
import { OtherSpeciesSheet } from './OtherSpeciesSheet';
import { SpiecesModal } from './SpiecesModal';

const testID = tID('guestuser/tellaboutpet');

/** Asks a guest about the pet: the second step of a guest's booking. */
export default function GuestTellAboutPet() {
  const dispatch = useAppDispatch();
  const SPECIES = useAppSelector((state) => state.SCHEDULE_REDUCER.SPECIES);
  const known = useAppSelector((state) => state.SCHEDULE_REDUCER.ABOUT_PET.MORE);
  const [lists, loadLists] = useLoad((onSuccess, onFailed) => {
    // The sheet with the breeds tells of a failure.
    dispatch(initSetBreedsAndSpecies({ onSuccess, onFailed, isQuiet: true }));
  });
  /** The item type of a row, "other species", "exit" or "tips". */
  const { sheet, openSheet, closeSheet, afterSheet } = useSheet<string>();
  const [pressedRow, setPressedRow] = useState('');

  const { values, errors, isValid, field, setValues, submit } = useForm({
    initialValues: petDraft(),
    schema: petFactsSchema,
    onSubmit: proceed,
  });
  // Found by the chosen title: the list of species may arrive after the choice.
  const species = SPECIES.find(({ Description }) => Description === values.selectedSpecies);
  const canContinue = isValid && !!species && values.breed !== '';
  const hasBadName = errors.petName === TellAboutPetTexts.INVALID_PET_NAME;

  useEffect(() => {
    fireAnalyticEvent('Guest_Appt_Petspecies_Step3');
    loadLists();
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  useEffect(() => keepPetDraft(values), [values]);

  useHeaderAction(
    {
      left: {
        icon: IconAssets.ic_blue_back_arrow,
        goTo: () => {
          fireAnalyticEvent('_Exit');
          goBack();
        },
        testId: `${testID}/header/left`,
        label: 'Back Button',
        hint: 'Tap to go to previous screen',
      },
      right: {
        icon: IconAssets.close,
        goTo: () => {
          fireAnalyticEvent('Guest_Appt_Cancelsched');
          openSheet('exit');
        },
        testId: `${testID}/header/right`,
        label: 'Close Button',
        hint: 'Tap to close the screen',
      },
    },
    wizardProgress('GuestTellAboutPet'),
  );

  const pressRow = (itemType: string) => {
    setPressedRow(itemType);
    if (itemType === 'breed' && !values.selectedSpecies) return;
    openSheet(itemType);
  };

  const answer = (answers: Partial<PetAnswers>) => {
    setValues(answers);
    closeSheet();
  };

  const chooseSpecies = (selectedSpecies: string) => {
    const isSame = selectedSpecies === values.selectedSpecies;
    answer(isSame ? {} : { selectedSpecies, breed: '', isMixedBreed: false });
  };

  function proceed() {
    if (!species) return;
    fireAnalyticEvent('Guest_Appt_Aboutpet_Step4');
    fireAnalyticEvent('guest_appt_aboutpet_step2');
    const pet = {
      name: values.petName.trim(),
      gender: values.gender,
      petBirthday: values.petBirthday,
      weight: values.petWeight,
      isSpayed: values.isSpayed,
      color: values.petColor,
      breed: values.breed,
    };
    if (isOtherPet(known, pet)) dispatch(setSelectedReasonsForVisit(null));
    dispatch(setAboutPetMore(pet));
    dispatch(setAboutPetSpecies(species));
    dispatch(setSelectedAppointmentType([]));
    goTo('WhyAreYouComingIn');
  }

  return (
    <WizardPage
      title={TellAboutPetTexts.TITLE}
      testID={`${testID}/KeyboardAwareScrollView`}
      // While the button is grey it ends the list: fixed, it would hide the last question on a small phone.
      isFootFixed={canContinue}
      foot={
        <ContinueButton
          enabled={canContinue}
          accessibilityHint={continueHint(canContinue)}
          testID={`${testID}/continue-btn`}
          onPress={submit}
        />
      }
    >
      <PetNameField
        label={TellAboutPetTexts.PET_NAME}
        {...field('petName')}
        placeholder={TellAboutPetTexts.ENTER_PET_NAME}
        refusal={hasBadName && TellAboutPetTexts.INVALID_PET_NAME}
        setValues={setValues}
        onTips={() => openSheet('tips')}
        accessibilityLblImage="info icon"
        accessibilityHintImage="Tap to open Pet name tips sheet"
        testID={`${testID}/petname-it`}
      />
      <View>
        <LRVScheduleList
          list={guestRows(values, pressedRow === 'breed' && !values.selectedSpecies, testID)}
          profileItem={sheet ?? ''}
          onItemPress={({ itemType }) => pressRow(itemType)}
        />
      </View>

      <SpiecesModal
        visible={sheet === 'species'}
        onClose={closeSheet}
        chosen={values.selectedSpecies}
        onSelectItemClick={chooseSpecies}
        onOther={() => openSheet('other species')}
        testID={testID}
      />
      <OtherSpeciesSheet
        visible={sheet === 'other species'}
        onClose={closeSheet}
        testID={`${testID}/FindNearByLocation-btn`}
      />
      <BreedModal
        visible={sheet === 'breed'}
        onClose={closeSheet}
        speciesId={species?.Identity}
        breed={values.breed}
        isMixed={values.isMixedBreed}
        progress={lists}
        onRetry={loadLists}
        onItemClick={(breed, isMixedBreed) => answer({ breed, isMixedBreed })}
        testID={testID}
      />
      <PetFactSheets
        sheet={sheet}
        onClose={closeSheet}
        answers={values}
        onAnswer={answer}
        minColorLength={3}
        genderHint={() => 'Tap to select'}
        testIDs={{
          gender: `${testID}/genderData-list`,
          color: `${testID}/name-done-TextInput`,
          birthday: `${testID}/done-btn`,
        }}
      />
      <PetNameTips
        visible={sheet === 'tips'}
        onClose={closeSheet}
        tips={[TellAboutPetTexts.PETTIPSONE, TellAboutPetTexts.PETTIPSTWO]}
        testID={`${testID}/gotit-btn`}
      />
      <AskBeforeExit />
      <ExitQuestion
        status={sheet === 'exit'}
        leftBtnTestID={`${testID}/no/continue`}
        rightBtnTestID={`${testID}/continueButton-btn`}
        onNo={() => fireAnalyticEvent('Guest_Appt_Cancelsched_No')}
        onClose={closeSheet}
        onClickable={() => {
          fireAnalyticEvent('Guest_Appt_Cancelsched_Yes');
          closeSheet();
          afterSheet(() => leaveTo('Login'));
        }}
      />
    </WizardPage>
  );
}

/** An answer may be corrected: only a new name with a new breed or birthday is another pet. */
const isOtherPet = (known: GuestPet, told: GuestPet) =>
  known.name !== told.name &&
  (known.breed !== told.breed || known.petBirthday !== told.petBirthday);
