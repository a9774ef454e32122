import { useEffect, useState } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { lazyView } from '@/components/core/lazyView';
import { useOnline } from '@/components/core/useOnline';
import { fireAnalyticEvent } from '@/foundation/analytics';
// Loaded first: a browser reads out only what is said in a place that the page already has.
import '@/platform/accessibility';
import { localServices } from '@/platform/remoteFunctions';
import { store, useAppSelector } from '@/store';
import { isVisitRunning } from '@/store/virtual-visit/roomSlice';
import { fillLists } from './fillLists';
import { RootNavigation } from './navigation/RootNavigation';
import { ScreenBoundary } from './navigation/ScreenBoundary';
import { prepareForOffline } from './prepareForOffline';
import { CrashedScreen } from './screens/CrashedScreen';
import { Starting } from './screens/Starting';
import { useErrorSheet } from './useErrorSheet';
import { useStart } from './useStart';

const ErrorToast = lazyView(() => import('./screens/ErrorToast'));
const NetworkFailure = lazyView(() => import('./screens/NetworkFailure'));
const Overlays = lazyView(() => import('./Overlays'));

/** What the first screen doesn't need starts after it. */
const SETTLED_AFTER = 1000;

/** Tells developers why the app doesn't start: the local services aren't running. */
const START_SERVICES =
  localServices &&
  `Nothing answers at ${localServices}. “npm start -- --phone” starts the services, and has to keep running.`;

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
  const { hasStarted, isTrying, startAgain } = useStart();
  const [isSettled, setIsSettled] = useState(false);
  const { isOnline, tryAgain } = useOnline();
  const isInVisit = useAppSelector(isVisitRunning);
  const errorSheet = useErrorSheet(isOnline);
  // No offline page covers a video call: it connects again by itself, and can be ended meanwhile.
  const isOffline = !isOnline && !isInVisit;

  useEffect(() => void fireAnalyticEvent('app_open'), []);

  useEffect(() => {
    if (!hasStarted) return;
    const timer = setTimeout(() => {
      setIsSettled(true);
      import('./launchJobs').then(({ runLaunchJobs }) => runLaunchJobs());
      prepareForOffline();
      fillLists();
    }, SETTLED_AFTER);
    return () => clearTimeout(timer);
  }, [hasStarted]);

  return (
    <>
      {hasStarted === undefined && <Starting />}
      {hasStarted && <RootNavigation isSettled={isSettled} />}
      {isOffline && hasStarted !== undefined && <NetworkFailure onTryAgain={tryAgain} />}
      {!isOffline && hasStarted === false && (
        <CrashedScreen isTrying={isTrying} advice={START_SERVICES} onTryAgain={startAgain} />
      )}
      {isSettled && <Overlays />}
      {errorSheet.isOpen && <ErrorToast visible onHide={errorSheet.hide} />}
    </>
  );
}
