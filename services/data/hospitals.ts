/*
 * Makes the list of hospitals from fixed places plus the few fields in which each differs from the
 * rest. `hospital` puts together the record: first defaults, then the week from `openingHours`,
 * then the overrides. The time zone and coordinates stay beside the record, not in it. Event dates
 * are given as a number of days and worked out when `createHospitals` runs.
 */
import type { HospitalRecord } from '@/store/hospitals/types';
import { addDays, offsetOn, serverDate } from '../dates';

/**
 * `record` has the shape that the store's types describe; the other three fields are extras kept
 * outside it.
 */
export interface Hospital {
  record: HospitalRecord;
  timeZone: string;
  latitude: number;
  longitude: number;
}

/**
 * The names double as prefixes of record fields such as `MondayOpenHour`, so their spelling
 * matters. `as const` keeps them as literal types, which `Weekday` needs.
 */
const days = [
  'Monday',
  'Tuesday',
  'Wednesday',
  'Thursday',
  'Friday',
  'Saturday',
  'Sunday',
] as const;
/**
 * Derived from the list, so a day added there makes the `hours` table in `openingHours` fail to
 * compile until it has that day too.
 */
export type Weekday = (typeof days)[number];

/** Citrus Heights takes appointments, but has none left. */
export const FULLY_BOOKED = 1207;

/**
 * Negative numbers lie in the past. The temporary closure of hospital 1215 uses -3 and 18: it
 * began three days ago and ends in eighteen days.
 */
const eventDate = (daysFromToday: number) => serverDate(Date.parse(addDays(daysFromToday)));

/**
 * The ids are referred to elsewhere by number: 1207 by `FULLY_BOOKED`, 1201 by clients and pets,
 * 1201 to 1204 by visits. Renumbering a hospital means changing those as well.
 */
export const createHospitals = (): Hospital[] => [
  hospital(1201, 'Midtown', '1820 Capitol Row', 'Sacramento', '95816', 38.5733, -121.478),
  hospital(1202, 'Land Park', '640 Riverside Walk', 'Sacramento', '95818', 38.543, -121.499),
  hospital(1203, 'Natomas', '3301 Arena Commons', 'Sacramento', '95834', 38.644, -121.505, {
    HospitalType: 'Houndley',
    SundayOpenHour: hour(10),
    SundayCloseHour: hour(16),
  }),
  hospital(1204, 'Elk Grove', '9105 Laurel Meadow Drive', 'Elk Grove', '95624', 38.4088, -121.3716),
  hospital(1205, 'Carmichael', '5210 Fair Oaks Court', 'Carmichael', '95608', 38.6171, -121.3283, {
    IsExpressClinic: true,
  }),
  hospital(
    1206,
    'Rancho Cordova',
    '11020 Coloma Square',
    'Rancho Cordova',
    '95670',
    38.5891,
    -121.3027,
    {
      Closing: true,
      EventEndDate: eventDate(75),
    },
  ),
  hospital(
    1207,
    'Citrus Heights',
    '7750 Sunrise Terrace',
    'Citrus Heights',
    '95610',
    38.7071,
    -121.2811,
  ),
  hospital(1208, 'Davis', '401 Orchard Street', 'Davis', '95616', 38.5449, -121.7405, {
    IsMeridorHospital: false,
  }),
  hospital(1209, 'Folsom', '85 Lakeside Parkway', 'Folsom', '95630', 38.678, -121.1761, {
    GrandOpening: true,
    EventStartDate: eventDate(-6),
  }),
  hospital(1210, 'Roseville', '1450 Vernon Gardens', 'Roseville', '95661', 38.7521, -121.288, {
    NewLocation: true,
  }),
  hospital(1211, 'Woodland', '22 Main Street', 'Woodland', '95695', 38.6785, -121.7733),
  hospital(1212, 'Rocklin', '3900 Granite Way', 'Rocklin', '95677', 38.7907, -121.2358, {
    HospitalType: 'Mobile',
  }),
  hospital(1213, 'Lodi', '118 Vineyard Avenue', 'Lodi', '95240', 38.1302, -121.2724),
  hospital(1214, 'Placerville', '560 Gold Hill Road', 'Placerville', '95667', 38.7296, -120.7985),
  hospital(1215, 'Stockton', '77 Marina Boulevard', 'Stockton', '95202', 37.9577, -121.2908, {
    ClosedTemporarily: true,
    EventStartDate: eventDate(-3),
    EventEndDate: eventDate(18),
  }),
  hospital(1216, 'Auburn', '240 Foothill Road', 'Auburn', '95603', 38.8966, -121.0769, {
    IsSchedulingDisabled: true,
  }),
  hospital(1217, 'Reno', '900 Truckee Street', 'Reno', '89501', 39.5296, -119.8138, {
    State: 'NV',
  }),
  hospital(
    1218,
    'Boulder',
    '1600 Aspen Mall',
    'Boulder',
    '80302',
    40.015,
    -105.2705,
    { State: 'CO' },
    'America/Denver',
  ),
  hospital(
    1219,
    'Austin',
    '305 Bluebonnet Lane',
    'Austin',
    '78701',
    30.2672,
    -97.7431,
    { State: 'TX' },
    'America/Chicago',
  ),
  hospital(
    1220,
    'Brooklyn',
    '88 Prospect Row',
    'Brooklyn',
    '11201',
    40.6943,
    -73.99,
    { State: 'NY' },
    'America/New_York',
  ),
];

/**
 * Overrides come after the opening hours in the record, so hospital 1203 can open on Sunday from
 * 10 to 16 although the common week has [0, 0] for that day.
 */
function hospital(
  HospitalId: number,
  place: string,
  StreetAddress1: string,
  City: string,
  Zip: string,
  latitude: number,
  longitude: number,
  more: Partial<HospitalRecord> = {},
  timeZone = 'America/Los_Angeles',
): Hospital {
  // Read before the record is built because the map link needs it too. With `State: 'NV'` both the
  // link and the record say NV; without an override both say CA.
  const State = more.State ?? 'CA';
  // Escapes the spaces and commas, as %20 and %2C, so that the address stays one value within the
  // query string.
  const address = encodeURIComponent(`${StreetAddress1}, ${City}, ${State} ${Zip}`);
  // Number, phone and map link derive from the id: 1201 gives the hospital number '001201' and a
  // phone number ending in 1201. An id needs four digits for the phone number to have ten.
  return {
    timeZone,
    latitude,
    longitude,
    record: {
      HospitalId,
      HospitalName: `Lorvane ${place}`,
      HospitalNumber: `00${HospitalId}`,
      StreetAddress1,
      City,
      State,
      Zip,
      PhoneNumber: `916555${HospitalId}`,
      GoogleMapUrl: `https://maps.google.com/maps?daddr=${address}&query_place_id=lorvane-${HospitalId}`,
      HospitalType: 'Standard',
      IsExpressClinic: false,
      IsSchedulingDisabled: false,
      IsMeridorHospital: true,
      // Standard time, the whole year round.
      TimezoneOffset: Number.parseInt(offsetOn('2024-01-01', timeZone), 10),
      ...openingHours(),
      GrandOpening: false,
      NewLocation: false,
      Closing: false,
      ClosedTemporarily: false,
      EventStartDate: null,
      EventEndDate: null,
      ...more,
    },
  };
}

/** An hour of the hospital's local time, written as if it were UTC. */
function hour(hours: number) {
  // Counts milliseconds from the start of the epoch, so 8 gives 28,800,000. No time zone is
  // applied; the reader must take the hour as it stands.
  return serverDate(hours * 3_600_000);
}

function openingHours(): Partial<HospitalRecord> {
  // Opening and closing time in whole hours of a 24-hour clock. Sunday's two equal values leave no
  // time between them.
  const hours: Record<Weekday, [number, number]> = {
    Monday: [8, 18],
    Tuesday: [8, 18],
    Wednesday: [8, 18],
    Thursday: [8, 20],
    Friday: [8, 18],
    Saturday: [9, 16],
    Sunday: [0, 0],
  };
  // Each day yields two entries, so Thursday becomes `ThursdayOpenHour` from 8 and
  // `ThursdayCloseHour` from 20. The compiler can't check field names built this way, so they must
  // match `HospitalRecord` by hand.
  return Object.fromEntries(
    days.flatMap((day) => [
      [`${day}OpenHour`, hour(hours[day][0])],
      [`${day}CloseHour`, hour(hours[day][1])],
    ]),
  );
}
