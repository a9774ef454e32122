/** What the map service knows. */
export interface Place {
  /**
   * Made from city and state by `place`, so each pair may occur just once in the list.
   */
  id: string;
  city: string;
  state: string;
  latitude: number;
  longitude: number;
}

export const places: Place[] = [
  place('Sacramento', 'CA', 38.5816, -121.4944),
  place('Davis', 'CA', 38.5449, -121.7405),
  place('Elk Grove', 'CA', 38.4088, -121.3716),
  place('Folsom', 'CA', 38.678, -121.1761),
  place('Roseville', 'CA', 38.7521, -121.288),
  place('Stockton', 'CA', 37.9577, -121.2908),
  place('San Francisco', 'CA', 37.7749, -122.4194),
  place('San Diego', 'CA', 32.7157, -117.1611),
  place('San Jose', 'CA', 37.3382, -121.8863),
  place('Los Angeles', 'CA', 34.0522, -118.2437),
  place('Reno', 'NV', 39.5296, -119.8138),
  place('Portland', 'OR', 45.5152, -122.6784),
  place('Seattle', 'WA', 47.6062, -122.3321),
  place('Phoenix', 'AZ', 33.4484, -112.074),
  place('Denver', 'CO', 39.7392, -104.9903),
  place('Boulder', 'CO', 40.015, -105.2705),
  place('Austin', 'TX', 30.2672, -97.7431),
  place('Dallas', 'TX', 32.7767, -96.797),
  place('Chicago', 'IL', 41.8781, -87.6298),
  place('Nashville', 'TN', 36.1627, -86.7816),
  place('Miami', 'FL', 25.7617, -80.1918),
  place('Boston', 'MA', 42.3601, -71.0589),
  place('Brooklyn', 'NY', 40.6782, -73.9442),
];

function place(city: string, state: string, latitude: number, longitude: number): Place {
  // `replaceAll` also covers names with several spaces; San Diego in CA becomes 'San-Diego-CA'.
  return { id: `${city}-${state}`.replaceAll(' ', '-'), city, state, latitude, longitude };
}

/**
 * Factor from degrees to radians, which `Math.sin` and `Math.cos` expect.
 */
const RADIANS = Math.PI / 180;

/**
 * Just the two coordinates, so that a `Place` and a `Hospital` both fit without conversion.
 */
interface Point {
  latitude: number;
  longitude: number;
}

/** Miles as the crow flies. */
export function miles(a: Point, b: Point) {
  // The squared sine of half the angle between two values in degrees, as in the haversine formula.
  // Squaring drops the sign, so the direction doesn't matter.
  const half = (from: number, to: number) => Math.sin(((to - from) * RADIANS) / 2) ** 2;
  // The cosines shrink the longitude part away from the equator, where meridians lie closer
  // together.
  const arc =
    half(a.latitude, b.latitude) +
    Math.cos(a.latitude * RADIANS) *
      Math.cos(b.latitude * RADIANS) *
      half(a.longitude, b.longitude);
  // Two equal points give an `arc` of 0 and so 0 miles.
  return 7918 * Math.asin(Math.sqrt(arc));
}

/**
 * Sorts a copy, since `sort` works in place and would reorder the caller's array. Nothing is
 * filtered out, and points at equal distance keep their order.
 */
export const nearest = <P extends Point>(to: Point, points: P[]) =>
  [...points].sort((a, b) => miles(a, to) - miles(b, to));
