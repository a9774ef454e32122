import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { onReturnToApp, returnCount } from '@/platform/appState';
import { isConnected } from '@/platform/networkState';
import { onReconnect } from '@/platform/reconnect';
import { loadedAt, type Shared } from '@/store/loaded';
import { loadAnew } from '@/store/refresh';

/**
 * Keeps what a page shows up to date:
 *
 *     useFresh(loadVisits);                    // each time the page comes to the front
 *     useFresh(loadVisit, isMissing);          // only while there is none
 *     useFresh(loadPets, isMissing, 'pets');   // the same, if several pages show and load them
 *
 * Each also loads anew once the user has been away from the app: other phones and the hospitals have gone
 * on. A page that lies behind another one does so when it comes to the front.
 */
export function useFresh(load: () => void, isDue = true, shared?: Shared) {
  const [opened] = useState(returnCount);
  const lastLoad = useRef(opened);

  useFocusEffect(
    useCallback(() => {
      let isInFront = true;
      // Another page may have loaded the same since the user came back: then this page needn't.
      if (shared) lastLoad.current = loadedAt(shared);
      const catchUp = async (isLoading = false) => {
        const returns = returnCount();
        // A phone that wakes up may have no connection for a moment: a load that begins then doesn't count.
        if (lastLoad.current === returns || !(await isConnected())) return;
        if (lastLoad.current === returns || !isInFront) return;
        lastLoad.current = returns;
        if (!isLoading) loadAnew(load, true);
      };

      if (isDue) loadAnew(load, false);
      void catchUp(isDue);
      const stops = [onReturnToApp(catchUp), onReconnect(catchUp)];
      return () => {
        isInFront = false;
        stops.forEach((stop) => stop());
      };
    }, [load, isDue, shared]),
  );
}
