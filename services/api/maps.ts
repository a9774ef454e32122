/*
 * Answers place searches from a fixed list, without calling a map service. A suggestion carries a
 * place id, with which the details request then fetches the position. Geocoding goes the other
 * way, from a position to the nearest place.
 */
import { nearest, type Place, places } from '../data/places';
import { type Endpoints, refuse } from '../endpoint';

/** The map service: places by name, and the place at a position. */
export const mapsApi: Endpoints = {
  'POST place/autocomplete/json': (c) => {
    const input = (c.req.query('input') ?? '').trim().toLowerCase();
    // Blank input has to be caught here, because every description starts with the empty string
    // and the whole list would match.
    const found = input
      ? places.filter((place) => describe(place).toLowerCase().startsWith(input))
      : [];
    return {
      predictions: found.map((place) => ({ description: describe(place), place_id: place.id })),
    };
  },

  'POST place/details/json': (c) => {
    const place =
      places.find(({ id }) => id === c.req.query('place_id')) ?? refuse(404, 'No such place.');
    return { result: { geometry: { location: { lat: place.latitude, lng: place.longitude } } } };
  },

  'GET geocode/json': (c) => {
    // The text "40.5,-75.2" becomes latitude 40.5 and longitude -75.2, so the order matters.
    const [latitude, longitude] = (c.req.query('latlng') ?? '').split(',').map(Number);
    const [place] = nearest({ latitude, longitude }, places);
    const types = ['administrative_area_level_1', 'political'];
    return {
      results: [
        {
          formatted_address: describe(place),
          types,
          address_components: [{ short_name: place.state, types }],
        },
      ],
    };
  },
};

const describe = ({ city, state }: Place) => `${city}, ${state}, USA`;
