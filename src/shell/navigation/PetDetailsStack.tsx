import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { lazyView } from '@/components/core/lazyView';
import { LRVPetProfile } from '@/components/pets/LRVPetProfile';
import { screens as petDetails } from '@/features/pet-details/screens';
import { screens as records } from '@/features/records/screens';
import { wantsLessMotion } from '@/foundation/theme/motion';
import { Theme } from '@/foundation/theme/Theme';
import { PET_DETAILS_TABS, type RouteParams } from '@/navigation/routes';
import { TopTabScene } from './TopTabScene';

const Tab = createMaterialTopTabNavigator<RouteParams>();

const loaders = { ...petDetails, ...records };

const tabs = PET_DETAILS_TABS.map(({ name, component = name, title }) => ({
  name,
  component: lazyView(loaders[component]),
  options: { title },
}));

/** The tabs of one pet's details, below its picture. */
export default function PetDetailsStack() {
  return (
    <Tab.Navigator
      tabBar={(props) => <LRVPetProfile {...props} />}
      screenOptions={{
        // Else all tabs load and send their requests at once.
        lazy: true,
        animationEnabled: !wantsLessMotion(),
        sceneStyle: { backgroundColor: Theme.colors.background.secondary },
      }}
      screenLayout={({ children }) => (
        <TopTabScene>
          {/* The cover keeps clear of the phone's bars: no tab needs room for them above. */}
          <SafeAreaProvider>{children}</SafeAreaProvider>
        </TopTabScene>
      )}
    >
      {tabs.map((tab) => (
        <Tab.Screen key={tab.name} {...tab} />
      ))}
    </Tab.Navigator>
  );
}
