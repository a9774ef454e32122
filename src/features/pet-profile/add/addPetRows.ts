/*
 * Takes the rows that petRows builds from the answers and adds what the page for a new pet needs:
 * hints, labels, test IDs and the error for a missing species.
 */
import type { ImageSourcePropType } from 'react-native';
import type { PetAnswers } from '@/components/pet-form/petFacts';
import { petRows, type PetRow } from '@/components/pet-form/petRows';
import { tID } from '@/foundation/theme/scaling';

/**
 * Typed by PetRow, so a new kind of row doesn't compile until it has a hint.
 */
const HINTS: Record<PetRow, string> = {
  species: 'choose your pet’s species',
  breed: 'choose your pet’s breed',
  gender: 'choose your pet’s gender',
  'Spayed/Neutered': 'Select Spayed/Neutered',
  weight: 'Enter your pet’s weight',
  color: 'Enter your pet’s color',
  birthday: 'Enter your pet’s birthday',
};

/**
 * The label is the item type with its first letter raised: "species" becomes "Species".
 */
export const addPetRows = (
  answers: PetAnswers,
  speciesIcon: ImageSourcePropType | undefined,
  /** The client has asked for the breed before choosing a species. */
  isSpeciesMissing: boolean,
) =>
  petRows(answers, speciesIcon).map((row) => ({
    ...row,
    error: isSpeciesMissing && row.itemType === 'species' ? 'Select a species' : undefined,
    accessibilityLabel: row.itemType.charAt(0).toUpperCase() + row.itemType.slice(1),
    accessibilityHint: HINTS[row.itemType],
    testID: tID('addpet/open-btn'),
    iconTestID: tID('addpet/paw-img'),
  }));
