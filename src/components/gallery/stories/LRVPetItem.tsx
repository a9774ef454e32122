/*
 * Shows pet items that share a photo, with and without a last visit, and an item of the records
 * type with a count.
 */
import { View } from 'react-native';
import { LRVPetItem } from '@/components/pets/LRVPetItem';
import { samplePets } from '../samplePets';

/**
 * Read when the module loads, so samplePets needs at least one entry or the import itself throws.
 */
const photo = samplePets[0].ProfileImageUrl;

export const VisitHistory = () => (
  <View style={{ flexDirection: 'row', gap: 12 }}>
    <LRVPetItem label="Seen" ProfileImageUrl={photo} rightIcon="clock" lastSeen="03/5/2023" />
    <LRVPetItem label="Never seen" ProfileImageUrl={photo} rightIcon="clock" isPetListFromHome />
  </View>
);

export const Records = () => (
  <LRVPetItem type="records" label="Lab results" secondaryData="Last on Mar 5, 2023" count={12} />
);
