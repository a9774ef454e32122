import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { navigationRef, type RouteName } from '@/navigation';
import { NavigationHistoryProvider } from '@/navigation/NavigationHistory';
import { store } from '@/store';

interface Routes {
  screens: { [name in RouteName]?: ComponentType };
  /** Empty routes, to see where the screens lead. */
  beyond: RouteName[];
}

const Stack = createNativeStackNavigator();
const Nowhere = () => null;

/** Draws a stack of screens over the real store, with the named one in front. */
export async function openStack(initialRouteName: RouteName, { screens, beyond }: Routes) {
  const routes = [...Object.entries(screens), ...beyond.map((name) => [name, Nowhere] as const)];
  render(
    <Provider store={store}>
      <NavigationHistoryProvider>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator
            initialRouteName={initialRouteName}
            screenOptions={{ headerShown: false }}
          >
            {routes.map(([name, component]) => (
              <Stack.Screen key={name} name={name} component={component} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </NavigationHistoryProvider>
    </Provider>,
  );
  await act(async () => {});
}

/** The name of the route in front. */
export const route = () => navigationRef.getCurrentRoute()?.name;

type Control = Parameters<typeof fireEvent.press>[0];

/** Presses a control: the one given, or the one with this label, text or test id. */
export const press = (control: Control | string | RegExp) =>
  act(async () => void fireEvent.press(isName(control) ? find(control) : control));

const isName = (control: Control | string | RegExp) =>
  typeof control === 'string' || control instanceof RegExp;

const find = (name: string | RegExp) =>
  screen.queryByLabelText(name) ?? screen.queryByText(name) ?? screen.getByTestId(name);
