import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { BreedRecord, SpeciesRecord } from '../scheduling/types';
import type { BreedDetails, ChosenSpecies, GenderAnswers, PetDetails } from './types';

/** The pet being added, and the lists to choose from. */
export interface AddPetState {
  SPECIES: SpeciesRecord[];
  BREEDS: BreedRecord[];
  SELECTED_SPECIES: ChosenSpecies;
  /** The picked photo in base64. */
  SELECTED_PHOTO: string;
  /** Where the photo uploaded last lies. */
  UPLOADED_PHOTO_URL: string | undefined;
  TELL_US_ABOUT_PET: {
    MORE: GenderAnswers;
    PET_DETAILS: PetDetails;
    BREED_DETAILS: BreedDetails;
  };
}

export const NO_BREED: BreedDetails = { name: '', breedName: '', breedId: '', mixedBreed: false };

const initialState: AddPetState = {
  SPECIES: [],
  BREEDS: [],
  SELECTED_SPECIES: {
    Identity: null,
    SpeciesKey: '',
    Name: '',
    Description: '',
    StartDate: '',
    EndDate: '',
    IsActive: false,
  },
  SELECTED_PHOTO: '',
  UPLOADED_PHOTO_URL: '',
  TELL_US_ABOUT_PET: {
    MORE: { gender: '', isSpayed: '' },
    PET_DETAILS: { name: '', birthday: '', weight: '', color: '' },
    BREED_DETAILS: NO_BREED,
  },
};

/** For payloads that name the field they set: `setSpecies({ SPECIES })`. */
const setNamed =
  <Field extends keyof AddPetState>(field: Field) =>
  (state: AddPetState, { payload }: PayloadAction<Pick<AddPetState, Field>>) => {
    state[field] = payload[field];
  };

type Answers = AddPetState['TELL_US_ABOUT_PET'];

export const addPetSlice = createSlice({
  name: 'ADDPET_REDUCER',
  initialState,
  reducers: {
    setTellUsAboutPetMore(state, { payload }: PayloadAction<GenderAnswers>) {
      state.TELL_US_ABOUT_PET.MORE = payload;
    },
    setPetDetails(state, { payload }: PayloadAction<Pick<Answers, 'PET_DETAILS'>>) {
      state.TELL_US_ABOUT_PET.PET_DETAILS = payload.PET_DETAILS;
    },
    setBreedDetails(state, { payload }: PayloadAction<Pick<Answers, 'BREED_DETAILS'>>) {
      state.TELL_US_ABOUT_PET.BREED_DETAILS = payload.BREED_DETAILS;
    },
    setSpecies: setNamed('SPECIES'),
    setBreeds: setNamed('BREEDS'),
    setSelectedSpecies: setNamed('SELECTED_SPECIES'),
    setSelectedPhoto: setNamed('SELECTED_PHOTO'),
    setUploadedUrl: setNamed('UPLOADED_PHOTO_URL'),
    resetPhotoURL(state) {
      state.UPLOADED_PHOTO_URL = '';
      state.SELECTED_PHOTO = '';
    },
    /** Keeps the lists to choose from. */
    forgetPet: ({ SPECIES, BREEDS }) => ({ ...initialState, SPECIES, BREEDS }),
    reset: () => initialState,
  },
});

export const {
  setTellUsAboutPetMore,
  setPetDetails,
  setBreedDetails,
  setSpecies,
  setBreeds,
  setSelectedSpecies,
  setSelectedPhoto,
  setUploadedUrl,
  resetPhotoURL,
  forgetPet,
  reset: resetAddPet,
} = addPetSlice.actions;
