/*
 * Works out a pet's breed and facts in linesOf, then shows them as two lines that a screen reader
 * meets as one element with its own wording.
 */
import { StyleSheet, View } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { yearsOld } from '@/foundation/rules/ages';
import { Theme } from '@/foundation/theme/Theme';
import type { PetItem } from '@/store/home/types';

/** Who the pet is: breed, species, gender and age. */
export function PetLines({ pet }: { pet: PetItem }) {
  const { breed, facts, spoken } = linesOf(pet);
  return (
    <View accessible accessibilityLabel={spoken} style={styles.lines}>
      <TextView size={17} font={Theme.fonts.PoppinsBold} color={Theme.colors.text.secondary}>
        {breed}
      </TextView>
      <TextView size={15} color={Theme.colors.text.secondary}>
        {facts}
      </TextView>
    </View>
  );
}

function linesOf({ PetInformation, DeceasedPet, IsActive }: PetItem) {
  // A pet without information yields empty parts, which the filters below drop, so no stray dots
  // appear.
  const { SpeciesDescription: species, Gender, Birthday } = PetInformation ?? {};
  const breed = nameOf(PetInformation?.Breed ?? '');
  // "Neutered Male" becomes "Male".
  const gender = Gender?.replace(/Neutered |Spayed /g, '');
  const age = !DeceasedPet && Birthday && yearsOld(Birthday);
  // A deceased pet shows "Deceased" even when it is inactive too.
  const state = (DeceasedPet && 'Deceased') || (!IsActive && 'Inactive');
  // The spoken version, such as "Pet details. Labrador Retriever. Dog. Male. 7 years old".
  // Inactivity is added afterwards on a line of its own, for a deceased pet as well.
  const facts = ['Pet details', breed, species, gender, DeceasedPet ? 'Deceased' : age];

  return {
    breed,
    facts: [species, gender, age, state].filter(Boolean).join(' · '),
    spoken: `${facts.filter(Boolean).join('. ')}${IsActive ? '' : '\nInactive'}`,
  };
}

/** "Retriever, Labrador" is a Labrador Retriever. */
function nameOf(breed: string) {
  // Splits at the first comma only, so "A, B, C" would become "B, C A". A name without a comma
  // stays as it is.
  const comma = breed.indexOf(',');
  return comma < 0 ? breed : `${breed.slice(comma + 1).trim()} ${breed.slice(0, comma).trim()}`;
}

const styles = StyleSheet.create({ lines: { gap: 2 } });
