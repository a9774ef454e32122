import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { onReconnect } from '@/platform/reconnect';
import { store } from '@/store';

/** Asks again for what lags behind a change, each time that the page comes to the front, until it has come. */
export function useCatchUp(loadPets: () => void, loadRecommendations: () => void) {
  useFocusEffect(
    useCallback(() => {
      const catchUp = () => {
        const { HOME_REDUCER, OPEN_CHANGES } = store.getState();
        // What nobody can tell of yet may be done by now.
        const isUnsure = OPEN_CHANGES.tries.length > 0;
        if (isUnsure || HOME_REDUCER.isPetListOld) loadPets();
        if (isUnsure || HOME_REDUCER.areRecommendationsOld) loadRecommendations();
      };
      catchUp();
      return onReconnect(catchUp);
    }, [loadPets, loadRecommendations]),
  );
}
