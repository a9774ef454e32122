import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { onReturnToApp, returnCount } from '@/platform/appState';
import { isConnected } from '@/platform/networkState';
import { onReconnect } from '@/platform/reconnect';
import { loadedAt, type Shared } from '@/store/loaded';
import { loadAnew } from '@/store/refresh';

/**
 * Keeps what a page shows true:
 *
 *     useFresh(loadVisits);                    // each time the page comes to the front
 *     useFresh(loadVisit, isMissing);          // only while there is none
 *     useFresh(loadPets, isMissing, 'pets');   // the same for what other pages load, too
 *
 * and both load anew once the user has been away from the app: other phones and the hospitals have gone
 * on. A page that lies behind another one then catches up when it comes to the front.
 */
export function useFresh(load: () => void, isDue = true, shared?: Shared) {
  const [opened] = useState(returnCount);
  const lastLoad = useRef(opened);

  useFocusEffect(
    useCallback(() => {
      let isInFront = true;
      // What several pages show is as old as the latest load of any of them, also on a page that has just opened.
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
