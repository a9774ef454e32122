import { IconAssets } from '@/components/assets';
import { GENDERS } from '@/components/pet-form/petFacts';
import { formatDate, readDate } from '@/foundation/rules/dates';
import type { PetAnswers } from './petDraft';
import { SPECIES_TILES } from './SpiecesModal';

/** The form's rows with the answers so far. A row's item type also names the sheet that it opens. */
export const petRows = (answers: PetAnswers, testID: string) => [
  {
    itemType: 'species',
    itemIcon:
      SPECIES_TILES.find(({ title }) => title === answers.selectedSpecies)?.icon ??
      IconAssets.ic_paw,
    displayTitleValue: answers.selectedSpecies,
    accessibilityLabel: 'species',
    accessibilityHint: 'choose your pet’s species',
    testID: `${testID}/species-list-item`,
  },
  {
    itemType: 'breed',
    itemIcon: IconAssets.breedIcon,
    displayTitleValue: answers.breed + (answers.isMixedBreed ? ' (Mixed)' : ''),
    accessibilityLabel: 'breed',
    accessibilityHint: 'Select the breed',
    testID: `${testID}/breed-list-item`,
  },
  {
    itemType: 'gender',
    itemIcon: GENDERS.find(({ label }) => label === answers.gender)?.img ?? IconAssets.genderIcon,
    displayTitleValue: answers.gender,
    accessibilityLabel: 'gender',
    accessibilityHint: 'choose your pet’s gender',
    testID: `${testID}/gender-list-item`,
  },
  {
    itemType: 'Spayed/Neutered',
    itemIcon: IconAssets.ic_gender_spayed,
    displayTitleValue: answers.isSpayed,
    accessibilityLabel: 'Spayed/Neutered',
    accessibilityHint: 'Select the Spayed/Neutered',
    testID: `${testID}/spayed-list-item`,
  },
  {
    itemType: 'weight',
    itemIcon: IconAssets.weightIcon,
    displayTitleValue: answers.petWeight ? `${answers.petWeight} Ibs ` : '',
    accessibilityLabel: 'weight',
    accessibilityHint: 'Enter your pet’s weight ',
    testID: `${testID}/weight-list-item`,
  },
  {
    itemType: 'color',
    itemIcon: IconAssets.colorIcon,
    displayTitleValue: answers.petColor,
    accessibilityLabel: 'color',
    accessibilityHint: 'Enter your pet’s color',
    testID: `${testID}/color-list-item`,
  },
  {
    itemType: 'birthday',
    itemIcon: IconAssets.birthdayIcon,
    displayTitleValue: formatDate(readDate(answers.petBirthday), 'shortDay'),
    accessibilityLabel: 'birthday',
    accessibilityHint: 'Select your pet’s birthday ',
    testID: `${testID}/birthday-list-item`,
  },
];
