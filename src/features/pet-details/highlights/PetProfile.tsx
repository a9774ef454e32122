import { StyleSheet, View } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { MY_PET_TEXTS } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { PetItem } from '@/store/home/types';

/** What is on file for the pet. */
export const PetProfile = ({ pet }: { pet: PetItem }) => (
  <View style={styles.rows}>
    {factsOf(pet).map(([name, value]) => (
      <View key={name} style={styles.row}>
        <TextView size={15} font={Theme.fonts.PoppinsSemiBold} color={Theme.colors.text.secondary}>
          {name}
        </TextView>
        <TextView
          size={15}
          align="right"
          numberOfLines={name === 'Breed' ? 1 : undefined}
          color={Theme.colors.text.secondary}
          testID={tID(`mypets/profile-screen/${name}`)}
          style={styles.value}
        >
          {value}
        </TextView>
      </View>
    ))}
  </View>
);

const yesOrNo = (isTrue: boolean | undefined) => (isTrue === true ? 'Yes' : 'No');
const onFile = (tag: string | null | undefined) => tag || MY_PET_TEXTS.NOTHING_ON_FILE;

function factsOf({ PetInformation }: PetItem) {
  const facts = PetInformation ?? {};
  return [
    ['Species', facts.Species],
    ['Breed', facts.Breed],
    ['Gender', facts.Gender],
    ['Color', facts.Color],
    ['Birthday', facts.Birthday],
    ['Allergies', yesOrNo(facts.VaccineAllergies)],
    ['Medical allergies', yesOrNo(facts.MedicalAllergies)],
    ['Microchip tag 1', onFile(facts.MicrochipTag1)],
    ['Microchip tag 2', onFile(facts.MicrochipTag2)],
    ['Rabies tag', onFile(facts.LorvaneNationalPetId)],
  ] as const;
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: 14 },
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: Theme.colors.common.horizontalGray,
  },
  value: { flex: 1, minWidth: 0 },
});
