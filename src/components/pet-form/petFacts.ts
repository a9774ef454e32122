import { object, string } from 'yup';
import { IconAssets } from '@/components/assets';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import type { ChosenSpecies } from '@/store/pet-profile/types';

const {
  FIELD_REQUIRED,
  INVALID_PET_COLOR,
  INVALID_PET_NAME,
  INVALID_PET_WEIGHT,
  WEIGHT_MUST_BE_NUMBER,
} = AddPetTexts;

const required = string().required(FIELD_REQUIRED);

/** What an owner tells about a pet; empty texts until then. */
export interface PetAnswers extends Record<string, unknown> {
  /** "Dog", "Guinea pig". */
  selectedSpecies: string;
  petName: string;
  breed: string;
  isMixedBreed: boolean;
  gender: string;
  isSpayed: string;
  petWeight: string;
  petColor: string;
  /** "MM/DD/YYYY". */
  petBirthday: string;
}

/** What a client tells about a pet that the services don't know yet. */
export interface NewPet extends PetAnswers {
  species: ChosenSpecies;
  breedId: number;
  /** In base64, or an empty text. */
  photo: string;
}

export const NO_ANSWERS: PetAnswers = {
  selectedSpecies: '',
  petName: '',
  breed: '',
  isMixedBreed: false,
  gender: '',
  isSpayed: '',
  petWeight: '',
  petColor: '',
  petBirthday: '',
};

/** What the services take as a pet's facts. */
export const petFactsSchema = object({
  petName: string()
    .max(30, INVALID_PET_NAME)
    .matches(/\S/, INVALID_PET_NAME)
    .matches(/^[^/\\+&#^_:=|?,{}~@$%*[\]<>!]*$/, INVALID_PET_NAME)
    .required(FIELD_REQUIRED),
  petBirthday: required,
  petWeight: string()
    .max(30, INVALID_PET_WEIGHT)
    .matches(/^[+-]?\d*\.?\d+$/, WEIGHT_MUST_BE_NUMBER)
    .required(FIELD_REQUIRED),
  gender: required,
  isSpayed: required,
  petColor: string().max(20, INVALID_PET_COLOR).required(FIELD_REQUIRED),
});

/**
 * Refuses a change that no weight begins with: a second point, a leading one, a sixth character. The
 * keyboards of many regions have a comma in the point's place.
 */
export function filterWeight(typed: string, before: string) {
  const weight = typed.replace(/[,٫]/g, '.').replace(/[^\d.]/g, '');
  return /^(\d+\.?\d*)?$/.test(weight) && weight.length <= 5 ? weight : before;
}

/** Keeps letters and blanks. */
export const filterColor = (typed: string) => typed.replace(/[^A-Za-z ]/g, '').trimStart();

export const GENDERS = [
  { label: 'Female', img: IconAssets.maleGenIcon },
  { label: 'Male', img: IconAssets.femaleGenIcon },
  { label: 'Unsure', img: IconAssets.genderIcon },
].map((gender) => ({ ...gender, accessLebel: gender.label }));

export const SPAYED_ANSWERS = [
  { label: 'Yes', img: IconAssets.ic_spayed_yes, accessHint: 'Tap to select Yes' },
  { label: 'No', img: IconAssets.ic_spayed_no, accessHint: 'Tap to select No' },
  { label: 'Unsure', img: IconAssets.ic_spayed_unsure, accessHint: 'Tap to select unsure' },
].map((answer) => ({ ...answer, accessLebel: `${answer.label}.` }));
