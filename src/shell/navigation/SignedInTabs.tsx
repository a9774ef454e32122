import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type {
  NavigationAction,
  Router,
  RouterConfigOptions,
  TabNavigationState,
} from '@react-navigation/native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { enableScreens } from 'react-native-screens';
import { RunningVisit } from '@/features/virtual-visit/screens';
import type { RouteParams } from '@/navigation/routes';
import { useAppSelector } from '@/store';
import { isVisitRunning } from '@/store/virtual-visit/roomSlice';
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

type Tabs = TabNavigationState<RouteParams>;

/** When no tab is left to go back to, the first tab comes, and only then does going back end the app. */
const endAtHome = <Action extends NavigationAction>(router: Router<Tabs, Action>) => ({
  getStateForAction(state: Tabs, action: Action, options: RouterConfigOptions) {
    const next = router.getStateForAction(state, action, options);
    if (next || action.type !== 'GO_BACK' || state.index === 0) return next;
    return { ...state, index: 0, history: [{ type: 'route' as const, key: state.routes[0].key }] };
  },
});

/** The four tabs of a signed-in user. */
export default function SignedInTabs() {
  const isInVisit = useAppSelector(isVisitRunning);
  return (
    <>
      {isInVisit && <RunningVisit />}
      {/* The visit's line keeps clear of the phone's bar, so that insets are measured anew below it. */}
      <SafeAreaProvider>
        <Tab.Navigator
          initialRouteName="PetStack"
          // A push message may have led away from another tab.
          backBehavior="history"
          UNSTABLE_router={endAtHome}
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
      </SafeAreaProvider>
    </>
  );
}
