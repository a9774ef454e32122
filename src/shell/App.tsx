import { lazy, Suspense, useEffect, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { fireAnalyticEvent } from '@/foundation/analytics';
import store from '@/store';
import { RootNavigation } from './navigation/RootNavigation';
import { useErrorSheet } from './useErrorSheet';
import { useOnline } from './useOnline';
import { startUp } from './startUp';

const ErrorToast = lazy(() => import('./screens/ErrorToast'));
const NetworkFailure = lazy(() => import('./screens/NetworkFailure'));
const Overlays = lazy(() => import('./Overlays'));

export function App() {
  return (
    <Provider store={store}>
      <Suspense>
        <Root />
      </Suspense>
    </Provider>
  );
}

/** Nothing is drawn before the device's state and a configuration are there. */
function Root() {
  const [isReady, setIsReady] = useState(false);
  const { isOnline, tryAgain } = useOnline();
  const errorSheet = useErrorSheet();

  useEffect(() => {
    fireAnalyticEvent('app_open');
    startUp().then(setIsReady);
  }, []);

  return (
    <>
      {isReady && (
        <GestureHandlerRootView style={{ flex: 1 }}>
          {isOnline ? <RootNavigation /> : <NetworkFailure onTryAgain={tryAgain} />}
        </GestureHandlerRootView>
      )}
      {isReady && <Overlays />}
      {errorSheet.isOpen && <ErrorToast visible onHide={errorSheet.hide} />}
    </>
  );
}
