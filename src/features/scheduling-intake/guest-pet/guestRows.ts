import type { PetAnswers } from '@/components/pet-form/petFacts';
import { petRows, type PetRow } from '@/components/pet-form/petRows';
import { TellAboutPetTexts } from '@/foundation/tables/texts/TellAboutPetTexts';
import { SPECIES_TILES } from './SpiecesModal';

const HINTS: Record<PetRow, string> = {
  species: 'choose your pet’s species',
  breed: 'Select the breed',
  gender: 'choose your pet’s gender',
  'Spayed/Neutered': 'Select the Spayed/Neutered',
  weight: 'Enter your pet’s weight ',
  color: 'Enter your pet’s color',
  birthday: 'Select your pet’s birthday ',
};

export function guestRows(
  answers: PetAnswers,
  /** The guest has tapped the breed before a species was chosen. */
  isSpeciesMissing: boolean,
  testID: string,
) {
  const species = SPECIES_TILES.find(({ title }) => title === answers.selectedSpecies);
  return petRows(answers, species?.icon).map((row) => ({
    ...row,
    error:
      isSpeciesMissing && row.itemType === 'species'
        ? TellAboutPetTexts.SELECT_SPECIES_FROM_LIST
        : undefined,
    accessibilityLabel: row.itemType,
    accessibilityHint: HINTS[row.itemType],
    testID: `${testID}/${row.itemType.toLowerCase().replace('/neutered', '')}-list-item`,
  }));
}
