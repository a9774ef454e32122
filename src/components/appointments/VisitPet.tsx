import { StyleSheet, View } from 'react-native';
import { CopyText } from '@/components/core/CopyText';
import { yearsOld } from '@/foundation/rules/ages';
import { remote } from '@/foundation/rules/petPictures';
import { Theme } from '@/foundation/theme/Theme';
import type { PetItem } from '@/store/home/types';
import { VisitPetCard } from './VisitPetCard';

interface VisitPetProps {
  pet: PetItem;
  /** The pet's name as the visit has it. */
  name?: string;
  /** Begins the ids of the texts. */
  testID?: string;
}

/** The client's pet that a visit is or was for. */
export function VisitPet({ pet, name = pet.Name, testID = '' }: VisitPetProps) {
  const { Breed, Gender } = pet.PetInformation ?? {};
  const age = yearsOld(pet.Birthday);

  return (
    <VisitPetCard
      photo={remote(pet.ProfileImageUrl?.split('&time=')[0])}
      pet={pet}
      testID="/profile-img"
    >
      <CopyText
        size={18}
        font={Theme.fonts.PoppinsBold}
        color={Theme.colors.common.blue}
        numberOfLines={2}
        testID={`${testID}lable_txt`}
      >
        {name}
      </CopyText>
      {pet.PetInformation && (
        <>
          <CopyText {...plain} testID={`${testID}breed_txt`}>
            {breedNameData(Breed)}
          </CopyText>
          <View style={styles.row}>
            <CopyText {...plain} copied={Gender ?? ''} testID={`${testID}gender_txt`}>
              {Gender && `${Gender} • `}
            </CopyText>
            <CopyText {...plain} testID={`${testID}age_txt`}>
              {age}
            </CopyText>
          </View>
        </>
      )}
    </VisitPetCard>
  );
}

/** "Retriever, Labrador" is a Labrador Retriever. */
function breedNameData(breed: string | null | undefined) {
  const [family = '', kind] = (breed ?? '').split(',');
  return kind === undefined ? family : `${kind.trim()} ${family.trim()}`;
}

const plain = { size: 14, color: Theme.colors.text.secondary } as const;

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } });
