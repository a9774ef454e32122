/*
 * Shows a title and, below it, the pet's card or a placeholder while there is no pet. With a pet,
 * the title's spoken label also carries the pet's facts; without one, no label is set.
 */
import { View } from 'react-native';
import { VisitPet } from '@/components/appointments/VisitPet';
import { VisitSectionTitle } from '@/components/appointments/VisitSectionTitle';
import { Placeholder } from '@/components/core/Placeholder';
import { yearsOld } from '@/foundation/rules/ages';
import type { PetItem } from '@/store/home/types';

/**
 * Copied without a colon; the title on the screen adds one.
 */
const TITLE = 'This appointment was for';

interface VisitedPetProps {
  /** Missing while the pet loads. */
  pet: PetItem | null | undefined;
  /** Begins the ids of the page. */
  testID: string;
}

/** Who the visit was for. */
export const VisitedPet = ({ pet, testID }: VisitedPetProps) => (
  <View>
    <VisitSectionTitle
      copied={TITLE}
      accessibilityLabel={pet ? `${TITLE}: ${spokenFacts(pet)}` : undefined}
      testID={`${testID}/app-title-lbl`}
    >
      {`${TITLE}:`}
    </VisitSectionTitle>
    {pet ? <VisitPet pet={pet} testID={`${testID}/patient-`} /> : <Placeholder height={100} />}
  </View>
);

/**
 * Without `PetInformation` only the name is spoken, and the age is left out as well. With it, a
 * missing breed becomes an empty text between the commas.
 */
const spokenFacts = ({ Name, Birthday, PetInformation }: PetItem) =>
  PetInformation ? `${Name}, ${PetInformation.Breed ?? ''},  ${yearsOld(Birthday)} ` : Name;
