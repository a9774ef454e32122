import { useRef, useState } from 'react';
import { findPlaces, type Place } from '@/store/hospitals/places';

/** The places found for what is typed into a search field. */
export function usePlaceSearch(language?: 'en') {
  const [places, setPlaces] = useState<Place[]>([]);
  const [isSearching, setIsSearching] = useState(false);
  const latest = useRef('');

  const searchPlaces = async (text: string) => {
    latest.current = text;
    setIsSearching(true);
    const found = await findPlaces(text, language);
    // Answers may overtake each other; only what is typed now counts.
    if (text !== latest.current) return;
    setIsSearching(false);
    if (found) setPlaces(found);
  };

  return { places, isSearching, searchPlaces };
}
