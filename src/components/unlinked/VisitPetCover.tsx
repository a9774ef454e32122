/*
 * Reads the user and the pet being booked from the store and shows the pet's picture and name,
 * followed by "visit".
 */
import { StyleSheet, View } from 'react-native';
import { getProfileImage, getProfileName } from '@/foundation/rules/scheduledPet';
import { tID } from '@/foundation/theme/scaling';
import { useAppSelector } from '@/store';
import { LRVPetProfilePicture } from './LRVPetProfilePicture';

/** The pet that comes for a visit. */
export function VisitPetCover({ testID }: { testID: string }) {
  // One selector for each field, so other changes in the store don't render this again.
  const USER_INFO = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO);
  const PetItem = useAppSelector((state) => state.SCHEDULE_REDUCER.PetItem);
  const ABOUT_PET = useAppSelector((state) => state.SCHEDULE_REDUCER.ABOUT_PET);
  // The first two arguments of both helpers. `as const` makes it a tuple, which TypeScript needs
  // for the spread.
  const pet = [{ USER_INFO }, { PetItem, ABOUT_PET }] as const;

  return (
    <View style={styles.cover}>
      <LRVPetProfilePicture
        src={getProfileImage(...pet, 'VisitType')}
        title={getProfileName(...pet)}
        show_visit
        isLoggedInUser
        testID={tID(testID)}
      />
    </View>
  );
}

/**
 * Without `overflow` the picture's square corners would cover the rounded ones.
 */
const styles = StyleSheet.create({ cover: { borderRadius: 16, overflow: 'hidden' } });
