import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState, type PropsWithChildren } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { Theme } from '@/foundation/theme/Theme';
import { navigationRef } from '@/navigation';

const ON_ORANGE = ['Login', 'OnBoardingScreen', 'Splashscreen', 'ShareLocation', 'ReviewPet'];

/**
 * Android draws the app below its status bar and its keyboard: the bar gets a coloured strip of the same
 * height, and every page ends above the keyboard.
 */
export function RootStatusBar({ children }: PropsWithChildren) {
  const { top } = useSafeAreaInsets();
  const [isOrange, setIsOrange] = useState(false);

  useEffect(
    () => navigationRef.addListener('state', () => setIsOrange(ON_ORANGE.includes(routeInFront()))),
    [],
  );

  const { orange, secondary } = Theme.colors.background;
  return (
    <>
      <StatusBar style={isOrange ? 'light' : 'dark'} />
      <View style={{ height: top, backgroundColor: isOrange ? orange : secondary }} />
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        {/* Between the strip and the keyboard nothing is covered, so insets are measured anew. */}
        <SafeAreaProvider>{children}</SafeAreaProvider>
      </KeyboardAvoidingView>
    </>
  );
}

/** The name of the page in front; in tabs other than the pets' it is that of the tab. */
function routeInFront() {
  const state = navigationRef.getRootState();
  const route = state?.routes[state.index];
  return (route?.name === 'PetStack' && getFocusedRouteNameFromRoute(route)) || route?.name || '';
}

const styles = StyleSheet.create({ page: { flex: 1 } });
