/// <reference types="expo/types/metro-require" />
import { type ComponentType, Suspense } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import * as kit from '@/components';
import { AlertHost } from '@/components/overlays/AlertHost';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';
import { store } from '@/store';

/**
 * The exports of one story file: the key is the export's name, printed above the story as its
 * state.
 */
type Stories = Record<string, ComponentType>;

/** One file for each component; each of its exports shows a variant or a state. */
const files = require.context('./stories', false, /\.tsx$/);
/**
 * A key such as './LRVButton.tsx' loses its './' and its ending. The 'LRVButton' that remains has
 * to match the component's export from the kit, or the component is listed as missing.
 */
const components = files.keys().map((file: string) => ({
  name: file.replace(/^\.\/|\.tsx$/g, ''),
  stories: files(file) as Stories,
}));
/**
 * Names the kit exports for which no story file of the same name exists.
 */
const missing = Object.keys(kit).filter((name) => !components.some((shown) => shown.name === name));

/** "/?LRVButton" shows the button alone. */
const wanted = globalThis.location?.search.slice(1);

/** Every component of the kit in every variant and state. */
export function Gallery() {
  // The store's provider stands around everything because stories may dispatch, as that of
  // `LRVCalendar` does. Without a query, or where there is no `location`, `wanted` is empty and
  // all components are drawn. A name that matches no story file leaves the page blank, as the list
  // of missing ones is hidden too.
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          {components
            .filter(({ name }) => !wanted || name === wanted)
            .map(({ name, stories }) => (
              <View key={name} style={styles.component}>
                <TextView
                  font={Theme.fonts.GTWalsheimBold}
                  size={24}
                  color={Theme.colors.common.blue}
                >
                  {name}
                </TextView>
                {Object.entries(stories).map(([state, Story]) => (
                  <View key={state}>
                    <TextView style={styles.state}>{state}</TextView>
                    <Suspense>
                      <Story />
                    </Suspense>
                  </View>
                ))}
              </View>
            ))}
          {!wanted && <TextView style={styles.state}>Not shown yet: {missing.join(', ')}</TextView>}
        </ScrollView>
        <AlertHost />
      </SafeAreaProvider>
    </Provider>
  );
}

/**
 * `content` belongs to the scrolled container, not to the `ScrollView` itself, so that its padding
 * and gaps scroll along.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.colors.background.secondary },
  content: { padding: 16, gap: 32 },
  component: { gap: 12 },
  state: { marginBottom: 4 },
});
