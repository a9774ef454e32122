/*
 * Shows the pet list in several settings, with the sample pets unless a story brings its own data.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { LRVPetListView } from '@/components/pets/LRVPetListView';
import { samplePets } from '../samplePets';

/**
 * The wrapping row comes from this parent. The props follow the default data, so Species and
 * Nobody can replace the sample pets.
 */
const Pets = (props: ComponentProps<typeof LRVPetListView>) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
    <LRVPetListView data={samplePets} {...props} />
  </View>
);

export const Home = () => <Pets isPetListFromHome />;
export const Archived = () => <Pets isPetListFromHome grayscale />;
export const Wizard = () => <Pets isSchedulePet />;
/**
 * Identity starts at 1, not 0: "Cat" gets 1 and "Unicorn" 4.
 */
export const Species = () => (
  <Pets
    isPetListFromHome
    data={['Cat', 'Guinea Pig', 'Pocket pets', 'Unicorn'].map((Description, index) => ({
      Identity: index + 1,
      Description,
    }))}
  />
);
export const Nobody = () => <Pets data={[]} />;
