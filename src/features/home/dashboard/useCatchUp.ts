import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { onReconnect } from '@/platform/reconnect';
import { store } from '@/store';

/** Whenever the page comes to the front, loads pets and suggestions that don't show a change yet. */
export function useCatchUp(loadPets: () => void, loadRecommendations: () => void) {
  useFocusEffect(
    useCallback(() => {
      const catchUp = () => {
        const { HOME_REDUCER, OPEN_CHANGES } = store.getState();
        // A change without an answer may have been made by now.
        const isUnsure = OPEN_CHANGES.tries.length > 0;
        if (isUnsure || HOME_REDUCER.isPetListOld) loadPets();
        if (isUnsure || HOME_REDUCER.areRecommendationsOld) loadRecommendations();
      };
      catchUp();
      return onReconnect(catchUp);
    }, [loadPets, loadRecommendations]),
  );
}
