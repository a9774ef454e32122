/*
 * Turns the answers given so far into the form's rows, in a fixed order, with an item type, an
 * icon and the text to show for each. An answer that is still empty leaves its row without a text,
 * because the breed and weight rows add " (Mixed)" or the unit only to a value that is there.
 * Icons that depend on an answer fall back to a general one when nothing matches.
 */
import type { ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { formatDate, readDate } from '@/foundation/rules/dates';
import { GENDERS, type PetAnswers } from './petFacts';

/** The form's rows with the answers so far. A row's item type also names the sheet that it opens. */
export const petRows = (answers: PetAnswers, speciesIcon: ImageSourcePropType | undefined) =>
  [
    {
      itemType: 'species',
      itemIcon: speciesIcon ?? IconAssets.ic_paw,
      displayTitleValue: answers.selectedSpecies,
    },
    {
      itemType: 'breed',
      itemIcon: IconAssets.breedIcon,
      displayTitleValue: answers.breed && answers.breed + (answers.isMixedBreed ? ' (Mixed)' : ''),
    },
    {
      itemType: 'gender',
      itemIcon: GENDERS.find(({ label }) => label === answers.gender)?.img ?? IconAssets.genderIcon,
      displayTitleValue: answers.gender,
    },
    {
      itemType: 'Spayed/Neutered',
      itemIcon: IconAssets.ic_gender_spayed,
      displayTitleValue: answers.isSpayed,
    },
    {
      itemType: 'weight',
      itemIcon: IconAssets.weightIcon,
      displayTitleValue: answers.petWeight && `${answers.petWeight} Ibs`,
    },
    {
      itemType: 'color',
      itemIcon: IconAssets.colorIcon,
      displayTitleValue: answers.petColor,
    },
    {
      itemType: 'birthday',
      itemIcon: IconAssets.birthdayIcon,
      displayTitleValue: formatDate(readDate(answers.petBirthday), 'shortDay'),
    },
  ] as const;

/**
 * The union of the row names follows the array by itself, so a new row extends it. Without `as
 * const` above it would widen to plain `string`.
 */
export type PetRow = ReturnType<typeof petRows>[number]['itemType'];
