export interface PetAnswers extends Record<string, unknown> {
  /** "Dog" or "Cat". */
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

const NOTHING: PetAnswers = {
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

/** A guest who goes back a step finds the form as it was. */
let draft = NOTHING;

export const petDraft = () => draft;

export function keepPetDraft(answers: PetAnswers) {
  draft = answers;
}

/** The booking is over or was left. */
export const forgetPetDraft = () => keepPetDraft(NOTHING);
