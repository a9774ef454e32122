import { NO_ANSWERS, type PetAnswers } from '@/components/pet-form/petFacts';

/** What a guest has told about the pet: who goes back a step finds the form as it was. */
let draft = NO_ANSWERS;

export const petDraft = () => draft;

export const isPetTold = () => Object.values(draft).some(Boolean);

export function keepPetDraft(answers: PetAnswers) {
  draft = answers;
}

/** The booking is over or was left. */
export const forgetPetDraft = () => keepPetDraft(NO_ANSWERS);
