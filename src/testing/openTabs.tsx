import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { navigationRef } from '@/navigation';
import { TAB_STACKS, type TabName } from '@/navigation/routes';
import { stackOf } from '@/navigation/stacks';

const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const Nothing = () => null;
const TABS = Object.keys(TAB_STACKS) as TabName[];

/** Draws a client's tabs with all their pages, which are empty: to see where a way leads. */
export async function openTabs() {
  render(
    <NavigationContainer ref={navigationRef}>
      <Tabs.Navigator tabBar={Nothing} screenOptions={{ headerShown: false }}>
        {TABS.map((tab) => (
          <Tabs.Screen key={tab} name={tab}>
            {() => (
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                {TAB_STACKS[tab].map(({ name }) => (
                  <Stack.Screen key={name} name={name} component={Nothing} />
                ))}
              </Stack.Navigator>
            )}
          </Tabs.Screen>
        ))}
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  await act(async () => {});
}

/** What is open in a tab, from its first page on. */
export const openPages = (tab: TabName) => stackOf(tab)?.routes ?? [];
