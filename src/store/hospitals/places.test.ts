/*
 * Runs stateAt against the test services, with the geocoding address moved next to the configured
 * places address. Each row gives the next geocode reply, or leaves the services' own, and the
 * state expected from it.
 */
import { getConfig } from '@/foundation/config';
import { GOOGLE_API_VALUES } from '@/foundation/tables/endpoints';
import { withServices } from '@/testing/withServices';
import { stateAt } from './places';

const { switchTo } = withServices();

beforeAll(async () => {
  const places = (await getConfig())!.google!.GOOGLE_PACES_API_BASE_URL!;
  const address = places.replace(/place$/, 'geocode');
  jest.replaceProperty(GOOGLE_API_VALUES, 'GOOGLE_GEOCODE_API_BASE_URL', address);
});

const near = { Latitude: 38.58, Longitude: -121.49 };
/**
 * stateAt takes an area only when it carries both types, so 'political' is added to each.
 */
const area = (...types: string[]) => ({ types: [...types, 'political'] });

it.each([
  ['the state of the nearest town', undefined, 'CA'],
  [
    'the state, whatever stands before it',
    {
      results: [
        { ...area('locality'), address_components: [{ short_name: 'NV', ...area('locality') }] },
        {
          ...area('administrative_area_level_1'),
          address_components: [
            { short_name: 'US', ...area('country') },
            { short_name: 'OR', ...area('administrative_area_level_1') },
          ],
        },
      ],
    },
    'OR',
  ],
  ['a state without its letters', { results: [area('administrative_area_level_1')] }, ''],
  ['the open sea', { results: [] }, undefined],
])('tells %s', async (_, body, expected) => {
  // The body serves one reply; the first row has none and gets what the services answer by
  // themselves.
  if (body) await switchTo('next', { path: 'geocode', body });
  expect(await stateAt(near)).toBe(expected);
});
