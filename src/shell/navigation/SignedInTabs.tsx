import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { enableScreens } from 'react-native-screens';
import { NavigationHistoryProvider } from '@/navigation/NavigationHistory';
import type { RouteParams } from '@/navigation/routes';
import { hidesTabBar } from './hidesTabBar';
import { LRVBottomTabItem } from './LRVBottomTabItem';
import { ChatStack, PetStack, ProfileStack, ScheduleStack } from './tabStacks';

// Without it a browser keeps the screens of other tabs visible below the one in front.
enableScreens(true);

const Tab = createBottomTabNavigator<RouteParams>();

const TABS = [
  { name: 'PetStack', component: PetStack, title: 'Pets', testID: 'pets', label: 'Dashboard Tab' },
  {
    name: 'ScheduleStack',
    component: ScheduleStack,
    title: 'Schedule',
    testID: 'schedule',
    label: 'Appointments Tab',
  },
  {
    name: 'ChatStack',
    component: ChatStack,
    title: 'Chat',
    testID: 'chat',
    label: 'Care history and records Tab',
  },
  {
    name: 'ProfileStack',
    component: ProfileStack,
    title: 'Profile',
    testID: 'profile',
    label: 'Shop Tab',
  },
] as const;

/** The four tabs of a signed-in user. */
export default function SignedInTabs() {
  return (
    <NavigationHistoryProvider>
      <Tab.Navigator
        initialRouteName="PetStack"
        tabBar={(props) => <LRVBottomTabItem {...props} />}
        screenOptions={({ route }) => ({
          headerShown: false,
          tabBarStyle: hidesTabBar(route) && { display: 'none' },
        })}
      >
        {TABS.map(({ name, component, title, testID, label }) => (
          <Tab.Screen
            key={name}
            name={name}
            component={component}
            options={{ title, tabBarButtonTestID: testID, tabBarAccessibilityLabel: label }}
          />
        ))}
      </Tab.Navigator>
    </NavigationHistoryProvider>
  );
}
