import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType, ReactElement } from 'react';
import { Provider } from 'react-redux';
import { PetPage } from '@/components/pets/PetPage';
import { navigationRef, type RouteName } from '@/navigation';
import { TAB_STACKS, type TabName } from '@/navigation/routes';
import { store } from '@/store';
import { hearAnswers } from './underWay';

interface Routes {
  screens: { [name in RouteName]?: ComponentType };
  /** Empty routes, to see where the screens lead. */
  beyond: RouteName[];
  /** Among empty ones, for screens that also lead to other tabs. */
  tab?: TabName;
}

const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const Nowhere = () => null;

/** Draws a stack of screens over the real store, with the named one in front. */
export async function openStack(initialRouteName: RouteName, { screens, beyond, tab }: Routes) {
  const routes = [...Object.entries(screens), ...beyond.map((name) => [name, Nowhere] as const)];
  const stack = (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={{ headerShown: false }}
      screenLayout={({ children, route }) => (
        <PetPage petId={(route.params as { petId?: string })?.petId}>{children}</PetPage>
      )}
    >
      {routes.map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  );
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        {tab ? amongTabs(tab, stack) : stack}
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => {});
}

const amongTabs = (tab: TabName, stack: ReactElement) => (
  <Tabs.Navigator initialRouteName={tab} tabBar={Nowhere} screenOptions={{ headerShown: false }}>
    {Object.keys(TAB_STACKS).map((name) => (
      <Tabs.Screen key={name} name={name}>
        {() => name === tab && stack}
      </Tabs.Screen>
    ))}
  </Tabs.Navigator>
);

/** The name of the route in front. */
export const route = () => navigationRef.getCurrentRoute()?.name;

type Control = Parameters<typeof fireEvent.press>[0];

/**
 * Presses a control: the one given, or the one with this label, text or test id. By its end the app has heard all
 * answers.
 */
export async function press(control: Control | string | RegExp) {
  const isName = typeof control === 'string' || control instanceof RegExp;
  fireEvent.press(isName ? find(control) : control);
  await hearAnswers();
}

const find = (name: string | RegExp) =>
  screen.queryByLabelText(name) ?? screen.queryByText(name) ?? screen.getByTestId(name);
