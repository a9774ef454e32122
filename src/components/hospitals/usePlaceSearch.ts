import { useRef, useState } from 'react';
import { findPlaces, type Place } from '@/store/hospitals/places';

/** The places found for what is typed into a search field. */
export function usePlaceSearch(language?: 'en') {
  const [places, setPlaces] = useState<Place[]>([]);
  const latest = useRef('');

  const searchPlaces = async (text: string) => {
    latest.current = text;
    const found = await findPlaces(text, language);
    // Answers may overtake each other; only what is typed now counts.
    if (found && text === latest.current) setPlaces(found);
  };

  return { places, searchPlaces };
}
