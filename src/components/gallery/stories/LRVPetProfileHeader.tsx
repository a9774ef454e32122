/*
 * Renders LRVPetProfileHeader inside a stack navigator and under a store whose home state is fixed
 * by the story. Each story passes some fields of that state to Page, which lays them over the
 * current state of the app's store, and the header reads the result through the Provider.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { LRVPetProfileHeader } from '@/components/pets/LRVPetProfileHeader';
import { store } from '@/store';
import type { HomeState } from '@/store/home/slice';
import { samplePets } from '../samplePets';

const Stack = createNativeStackNavigator();

/** The header takes all from the store: each story has a store that stands still. */
function Page(home: Partial<HomeState>) {
  // The spreads make copies, so the app's store keeps its own state, and home fields that a story
  // leaves out keep their present values. The merged object is built once per render and getState
  // returns that same object: building it inside getState would give a new reference on each call,
  // which react-redux takes for a change.
  const state = store.getState();
  const still = { ...state, HOME_REDUCER: { ...state.HOME_REDUCER, ...home } };
  return (
    <Provider store={{ ...store, getState: () => still }}>
      <View style={{ height: 120 }}>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Page">{() => <LRVPetProfileHeader />}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </View>
    </Provider>
  );
}

/**
 * The names follow the order of samplePets, so reordering the samples gives the stories other
 * pets.
 */
const [biscuit, sirBarksalot, maximilian, mo] = samplePets;
const archived = { ...maximilian, HidePet: true };
const rabbit = {
  ...mo,
  PetInformation: { Species: 'Lagomorph', SpeciesDescription: 'Rabbit' },
};
const pets = [biscuit, sirBarksalot, rabbit];

export const DogWithPlan = () => (
  <Page
    PetItem={{ ...biscuit, PetInformation: { Species: 'Canine', SpeciesDescription: 'Dog' } }}
    PetList={pets}
    AllPetList={[...pets, archived]}
  />
);
export const LongName = () => <Page PetItem={sirBarksalot} PetList={pets} AllPetList={pets} />;
export const Archived = () => (
  <Page
    PetItem={{ ...biscuit, HidePet: true }}
    showArchived
    AllPetList={[biscuit, archived].map((pet) => ({ ...pet, HidePet: true }))}
  />
);
export const Exotic = () => <Page PetItem={rabbit} PetList={[rabbit]} AllPetList={[rabbit]} />;
/**
 * Without overrides the header shows whatever home state the store holds at that moment.
 */
export const NotYetLoaded = () => <Page />;
