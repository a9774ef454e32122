import { getConfig } from '@/foundation/config';
import { API_POST_METHODS, API_URLS, GOOGLE_API_VALUES } from '@/foundation/tables/endpoints';
import { answer } from '../api/callApi';
import type { Position } from './types';

/** A place that the map service knows. */
export interface Place {
  id: string;
  name: string;
}

/** The language of the places' names; by default the map service chooses. */
type Language = 'en';

/** The places that a typed text may mean; nothing when the map service doesn't tell. */
export async function findPlaces(
  input: string,
  signal: AbortSignal,
  language?: Language,
): Promise<Place[] | undefined> {
  const { key, baseUrl } = await mapService();
  const { data } = await answer<{ predictions?: { description: string; place_id: string }[] }>({
    baseUrl,
    url: API_URLS.GET_GOOGLE_PREDICTIONS,
    params: { key, input, ...(language && { language }) },
    isQuiet: true,
    signal,
  });
  return data?.predictions?.map(({ description, place_id }) => ({
    id: place_id,
    name: description,
  }));
}

/** Where a place is; nothing when the map service doesn't tell. */
export async function locatePlace(id: string, language?: Language): Promise<Position | undefined> {
  const { key, baseUrl } = await mapService();
  const { data } = await answer<{
    result?: { geometry?: { location?: { lat: number; lng: number } } };
  }>({
    baseUrl,
    url: API_URLS.GET_GOOGLE_LOCATION_LAT_LONG,
    params: { key, place_id: id, ...(language && { language }) },
  });
  const location = data?.result?.geometry?.location;
  return location && { Latitude: location.lat, Longitude: location.lng };
}

/** The address at a position; nothing when the map service doesn't tell. */
export async function addressAt(position: Position): Promise<string | undefined> {
  return (await areasAt(position))?.[0]?.formatted_address;
}

/**
 * The two letters of the state at a position; nothing when the map service doesn't tell, an empty
 * text when it knows the state without them.
 */
export async function stateAt(position: Position): Promise<string | undefined> {
  const isState = ({ types = [] }: { types?: string[] }) =>
    ['administrative_area_level_1', 'political'].every((type) => types.includes(type));
  const state = (await areasAt(position))?.find(isState);
  return state && (state.address_components?.find(isState)?.short_name ?? '');
}

interface Area {
  formatted_address?: string;
  types?: string[];
  address_components?: { short_name?: string; types?: string[] }[];
}

/** What lies at a position, from the house to the country. */
async function areasAt({ Latitude, Longitude }: Position): Promise<Area[] | undefined> {
  const { key } = await mapService();
  const { data } = await answer<{ results?: Area[] }>({
    baseUrl: GOOGLE_API_VALUES.GOOGLE_GEOCODE_API_BASE_URL,
    url: { ...API_URLS.GET_GOOGLE_STATE, METHOD: API_POST_METHODS.GET },
    params: { key, latlng: `${Latitude},${Longitude}` },
    // Pages do without the name of a place, or have words of their own.
    isQuiet: true,
  });
  return data?.results;
}

async function mapService() {
  const google = (await getConfig())?.google;
  return { key: google?.GOOGLE_API_KEY, baseUrl: google?.GOOGLE_PACES_API_BASE_URL };
}
