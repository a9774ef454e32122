/*
 * Mounts LRVPetProfile as the tab bar of a working tab navigator, since it takes the props that
 * such a navigator hands to its bar. A story's action travels through Details into the initial
 * params of each screen, and so reaches the bar as part of the navigation state.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { View } from 'react-native';
import { IconAssets, ImageAssets } from '@/components/assets';
import type { HeaderAction } from '@/components/contracts';
import { LRVPetProfile } from '@/components/pets/LRVPetProfile';

const Tabs = createMaterialTopTabNavigator();
/**
 * The screens draw nothing; they exist to give the bar its tabs and params.
 */
const Empty = () => null;

/**
 * All three screens get the same action, so it is there whichever tab has the focus.
 */
const Details = ({ action }: { action?: HeaderAction }) => (
  <View style={{ height: 400 }}>
    <NavigationContainer>
      <Tabs.Navigator tabBar={(bar) => <LRVPetProfile {...bar} />}>
        <Tabs.Screen name="Highlights" component={Empty} initialParams={{ action }} />
        <Tabs.Screen name="Timeline" component={Empty} initialParams={{ action }} />
        <Tabs.Screen name="Records" component={Empty} initialParams={{ action }} />
      </Tabs.Navigator>
    </NavigationContainer>
  </View>
);

const action: HeaderAction = {
  name: 'Sir Barksalot the Third of Willowbrook',
  age: '3 years old',
  petImage: ImageAssets.dog_2,
  left: { icon: IconAssets.shareBlueIcon, goTo: 'back' },
  right: { icon: IconAssets.editIcons, goTo: 'MyPetUpdatePetImage' },
};

export const Filled = () => <Details action={action} />;
/**
 * The overrides come after the spread; the other way round the shared name and photo would win.
 */
export const PhotoGone = () => (
  <Details action={{ ...action, name: 'Mo', petImage: '/gone.png' }} />
);
export const NotYetFilled = () => <Details />;
