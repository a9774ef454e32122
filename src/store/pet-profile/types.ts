import type { SpeciesRecord } from '../scheduling/types';

/** The chosen species; `Identity` is null until one is chosen. */
export interface ChosenSpecies extends Omit<SpeciesRecord, 'Identity'> {
  Identity: number | null;
}

export interface GenderAnswers {
  /** "Male", "Female" or "Unsure". */
  gender: string;
  /** "Yes", "No" or "Unsure". */
  isSpayed: string;
}

export interface BreedDetails {
  /** Marks a breed that was just picked in the search; empty otherwise. */
  name: string;
  breedName: string;
  breedId: number | string;
  mixedBreed: boolean;
}

/** What the form asks about a new pet. */
export interface PetDetails extends Partial<GenderAnswers> {
  name: string;
  /** "MM/DD/YYYY". */
  birthday: string;
  weight: string;
  color: string;
  breedDetails?: BreedDetails;
}
