/*
 * Draws a card of the pet being added, straight from the add-pet reducer, so it follows each
 * dispatch of the steps around it. Steps that have not asked for the gender or breed yet pass a
 * text to stand in for it, which wins over the stored value. The caller may add something at the
 * end of the card through children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LRVPetCard } from '@/components/pets/LRVPetCard';
import { TextView } from '@/foundation/primitives';
import { getAgeByBirthDate } from '@/foundation/rules/ages';
import { getGender } from '@/foundation/rules/petKinds';
import { getImage } from '@/foundation/rules/petPictures';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';

interface DescribedPetProps {
  /** Stands in place of an answer that is still missing. */
  gender?: string;
  /**
   * A given text also hides the mixed-breed suffix, which would otherwise describe the stored
   * breed beside a text that is not a breed.
   */
  breed?: string;
  /** The test id of the line with the breed. */
  breedTestID?: string;
  /** The test ids of the other lines begin with this. */
  testID: string;
  /** What stands at the card's end. */
  children?: ReactNode;
}

/** The new pet as far as the steps have asked for it. */
export function DescribedPet({ gender, breed, breedTestID, testID, children }: DescribedPetProps) {
  // Taken whole, as getGender below expects the reducer's state and not one field. In return the
  // card renders again whenever anything in that state changes.
  const newPet = useAppSelector((state) => state.ADDPET_REDUCER);
  const { SELECTED_PHOTO: photo, TELL_US_ABOUT_PET } = newPet;
  const { PET_DETAILS, BREED_DETAILS } = TELL_US_ABOUT_PET;
  const species = newPet.SELECTED_SPECIES.Description;
  // Without a species there is no picture to look up and no title for it, so the card is left out
  // entirely, children included. The hook above has to stay before this return, since React needs
  // the same hooks on every render.
  if (!species) return null;

  return (
    <View style={styles.card}>
      <LRVPetCard
        source={getImage(photo, species.toLowerCase(), false)}
        breed={species}
        w={84}
        h={84}
        isRoundedImage={photo !== ''}
      />
      <View style={styles.lines}>
        {PET_DETAILS.name !== '' && (
          <TextView
            size={18}
            font={Theme.fonts.PoppinsBold}
            color={Theme.colors.text.secondary}
            testID={tID(`${testID}/breedName-txt`)}
          >
            {PET_DETAILS.name}
          </TextView>
        )}
        <TextView {...plain}>
          <TextView {...plain} testID={tID(`${testID}/age-txt`)}>
            {`${getAgeByBirthDate(PET_DETAILS.birthday)} yrs, `}
          </TextView>
          <TextView {...plain} testID={tID(`${testID}/gender-txt`)}>
            {gender ?? getGender(newPet)}
          </TextView>
        </TextView>
        <TextView {...plain} testID={tID(breedTestID ?? `${testID}/breed-txt`)}>
          {breed ?? BREED_DETAILS.breedName}
          {!breed && BREED_DETAILS.mixedBreed && (
            <TextView {...plain} testID={tID(`${testID}/breedMixed-txt`)}>
              {`, ${AddPetTexts.MIXED} `}
            </TextView>
          )}
        </TextView>
      </View>
      {children}
    </View>
  );
}

/**
 * Shared by the outer texts and those nested in them, so the parts of a line look alike though
 * each has its own test id. With a stored breed named "Beagle" that is marked as mixed, the last
 * line reads "Beagle, " followed by the text of MIXED.
 */
const plain = { size: 15, color: Theme.colors.text.secondary };

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 12,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: Theme.colors.common.gray,
  },
  lines: { flex: 1, gap: 2 },
});
