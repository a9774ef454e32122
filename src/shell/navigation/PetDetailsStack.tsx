import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { LRVPetProfile } from '@/components/pets/LRVPetProfile';
import { screens as petDetails } from '@/features/pet-details/screens';
import { screens as records } from '@/features/records/screens';
import { PET_DETAILS_TABS, type RouteParams } from '@/navigation/routes';
import { lazyView } from '../lazyView';
import { TopTabScene } from './TopTabScene';

const Tab = createMaterialTopTabNavigator<RouteParams>();

const loaders = { ...petDetails, ...records };

const tabs = PET_DETAILS_TABS.map(({ name, component = name, title }) => ({
  name,
  component: lazyView(loaders[component] ?? (() => import('../screens/PendingScreen'))),
  options: { title },
}));

/** The tabs of one pet's details, below its picture. */
export default function PetDetailsStack() {
  return (
    <Tab.Navigator
      tabBar={(props) => <LRVPetProfile {...props} />}
      // Else all tabs load and send their requests at once.
      screenOptions={{ lazy: true }}
      screenLayout={({ children }) => <TopTabScene>{children}</TopTabScene>}
    >
      {tabs.map((tab) => (
        <Tab.Screen key={tab.name} {...tab} />
      ))}
    </Tab.Navigator>
  );
}
