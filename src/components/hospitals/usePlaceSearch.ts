import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { constants } from '@/foundation/tables/messages';
import { findPlaces, type Place } from '@/store/hospitals/places';
import { showToast } from '../overlays/showToast';

/**
 * The places found for what is typed into a search field. Whoever chooses one, or stops typing, ends the search:
 * else its failure would be told when nobody looks for a place any more.
 */
export function usePlaceSearch(language?: 'en') {
  const [places, setPlaces] = useState<Place[]>([]);
  const [isSearching, setIsSearching] = useState(false);
  const line = useRef<AbortController>(undefined);

  const searchPlaces = async (text: string) => {
    // Only what is typed now counts: questions about earlier texts would hold up this one.
    line.current?.abort();
    const { signal } = (line.current = new AbortController());
    setIsSearching(true);
    const found = await findPlaces(text, signal, language);
    if (signal.aborted) return;
    setIsSearching(false);
    if (found) setPlaces(found);
    // The error sheet would take the field away from whoever is typing.
    else if (text) showToast(constants.TOAST_MESSAGE, { position: 'top' });
  };

  const endSearch = useCallback(() => line.current?.abort(), []);
  useFocusEffect(useCallback(() => endSearch, [endSearch]));

  return { places, isSearching, searchPlaces, endSearch };
}
