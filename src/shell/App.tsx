import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { lazyView } from '@/components/core/lazyView';
import { fireAnalyticEvent } from '@/foundation/analytics';
// What speaks in a browser stands there before its first words.
import '@/platform/accessibility';
import { store } from '@/store';
import { fillLists } from './fillLists';
import { RootNavigation } from './navigation/RootNavigation';
import { ScreenBoundary } from './navigation/ScreenBoundary';
import { prepareForOffline } from './prepareForOffline';
import { startUp } from './startUp';
import { useErrorSheet } from './useErrorSheet';
import { useOnline } from './useOnline';

const ErrorToast = lazyView(() => import('./screens/ErrorToast'));
const NetworkFailure = lazyView(() => import('./screens/NetworkFailure'));
const Overlays = lazyView(() => import('./Overlays'));

/** Begins before the first drawing, so that the answers come in while React gets ready. */
const started = startUp();

/** What the first screen doesn't need starts after it. */
const SETTLED_AFTER = 1000;

export function App() {
  return (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <ScreenBoundary>
          <Root />
        </ScreenBoundary>
      </SafeAreaProvider>
    </Provider>
  );
}

/** Nothing is drawn before the device's state and a configuration are there. */
function Root() {
  const [isReady, setIsReady] = useState(false);
  const [isSettled, setIsSettled] = useState(false);
  const { isOnline, tryAgain } = useOnline();
  const errorSheet = useErrorSheet();

  useEffect(() => {
    fireAnalyticEvent('app_open');
    started.then(setIsReady);
  }, []);

  useEffect(() => {
    if (!isReady) return;
    const timer = setTimeout(() => {
      setIsSettled(true);
      import('./launchJobs').then(({ runLaunchJobs }) => runLaunchJobs());
      prepareForOffline();
      fillLists();
    }, SETTLED_AFTER);
    return () => clearTimeout(timer);
  }, [isReady]);

  return (
    <>
      {isReady && (
        // Only hidden while offline: whoever was in the middle of something finds it again.
        <View style={isOnline ? styles.app : styles.hidden}>
          <RootNavigation isSettled={isSettled} />
        </View>
      )}
      {isReady && !isOnline && <NetworkFailure onTryAgain={tryAgain} />}
      {isSettled && <Overlays />}
      {errorSheet.isOpen && <ErrorToast visible onHide={errorSheet.hide} />}
    </>
  );
}

const styles = StyleSheet.create({
  app: { flex: 1 },
  hidden: { display: 'none' },
});
