import { IconAssets } from '@/components/assets';
import { GENDERS } from '@/components/pet-form/petFacts';
import { formatDate, readDate } from '@/foundation/rules/dates';
import { getBreedIconSource } from '@/foundation/rules/petPictures';
import { MY_PET_TEXTS } from '@/foundation/tables/texts/MY_PET_TEXTS';
import type { PetItem } from '@/store/home/types';

/** What is on file for a pet, in the order to show. */
export function factGroupsOf({ PetInformation, Birthday }: PetItem) {
  const facts = PetInformation ?? {};
  const gender = readGender(facts.Gender);
  const yesOrNo = (isTrue: boolean | undefined) => (isTrue ? 'Yes' : 'No');
  const onFile = (tag: string | null | undefined) => tag || MY_PET_TEXTS.NOTHING_ON_FILE;

  return [
    {
      title: MY_PET_TEXTS.PET_PROFILE,
      facts: [
        {
          name: 'Species',
          value: facts.Species,
          icon: getBreedIconSource((facts.SpeciesDescription ?? '').toLowerCase()),
        },
        { name: 'Breed', value: facts.Breed, icon: IconAssets.breedIcon },
        { name: 'Gender', value: gender.text, icon: gender.icon },
        { name: 'Color', value: facts.Color, icon: IconAssets.colorIcon },
        {
          name: 'Birthday',
          value: formatDate(readDate(Birthday), 'shortDay'),
          icon: IconAssets.birthdayIcon,
        },
      ],
    },
    {
      title: 'Allergies',
      facts: [
        {
          name: 'Allergies',
          value: yesOrNo(facts.VaccineAllergies),
          icon: IconAssets.ic_Syringe,
        },
        {
          name: 'Medical allergies',
          value: yesOrNo(facts.MedicalAllergies),
          icon: IconAssets.ic_Pill,
        },
      ],
    },
    {
      title: 'Identification',
      facts: [
        {
          name: 'Microchip tag 1',
          value: onFile(facts.MicrochipTag1),
          icon: IconAssets.microTagsIcon,
        },
        {
          name: 'Microchip tag 2',
          value: onFile(facts.MicrochipTag2),
          icon: IconAssets.microTagsIcon,
        },
        {
          name: 'Rabies tag',
          value: onFile(facts.LorvaneNationalPetId),
          icon: IconAssets.tagsIcon,
        },
      ],
    },
  ];
}

/** "Spayed Female" reads "Female (Spayed)". */
function readGender(gender: string | null | undefined) {
  const words = (gender ?? '').split(' ');
  const sex = GENDERS.find(({ label }) => words.includes(label));
  const others = words.filter((word) => word !== sex?.label).join(' ');
  return {
    text: sex && others ? `${sex.label} (${others})` : gender,
    icon: sex?.img ?? IconAssets.genderIcon,
  };
}
