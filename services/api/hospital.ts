/*
 * Finds hospitals and keeps the client's preferred one. A search narrows the hospitals in the
 * state, orders them by nearness to the asked position and cuts out one page; distances are then
 * added to copies of the records. The preferred hospital is kept on the client as an id and looked
 * up again when it is asked for.
 */
import type { HospitalRecord } from '@/store/hospitals/types';
import type { Client } from '../data/clients';
import type { Hospital } from '../data/hospitals';
import { miles, nearest } from '../data/places';
import { type Endpoints, forAnyone, signedIn } from '../endpoint';
import { hospitalOf, petsOf, visitsOf } from '../lookups';
import type { State } from '../state';

/** Finding hospitals, and the client's own. */
export function hospitalApi(state: State): Endpoints {
  return {
    'GET HospitalApi/GetHospitalinfo': forAnyone(state, (c, who) => {
      const query = c.req.query();
      // A visitor who is not signed in, or a client without a preferred hospital or visits, has no
      // id here and gets null.
      const show = (id: number | undefined) =>
        id ? withDistance(hospitalOf(state, id), query) : null;
      return {
        PreferredHospital: show(who?.client.preferredHospitalId),
        LastVisitedHospital: show(who && lastVisited(state, who.client)),
      };
    }),

    'GET HospitalApi/GetAllHospitalsForMobile': (c) => {
      const query = c.req.query();
      const count = Number(query.CountPerPage ?? 6);
      // Pages count from 1: page 3 with 6 per page starts at index 12. A page beyond the end is an
      // empty list.
      const start = (Number(query.Page ?? 1) - 1) * count;
      const searched = state.hospitals.filter(
        ({ record }) => query.Filter !== 'true' || isBookable(record),
      );
      const found = nearest(centre(query.latitude, query.longitude), searched);
      return {
        hospitalData: found.slice(start, start + count).map((each) => withDistance(each, query)),
      };
    },

    'GET HospitalApi/GetHospitalInfobyId': (c) =>
      hospitalOf(state, c.req.query('hospitalId')).record,

    'GET HospitalApi/SetPreferredLocation': signedIn(state, (c, { client }) => {
      // Stores the id of the hospital that was found, not the text of the query.
      client.preferredHospitalId = hospitalOf(state, c.req.query('hospitalId')).record.HospitalId;
      return true;
    }),
  };
}

const isBookable = ({ IsSchedulingDisabled, ClosedTemporarily }: HospitalRecord) =>
  !IsSchedulingDisabled && !ClosedTemporarily;

function lastVisited(state: State, client: Client) {
  const visits = petsOf(state, client).flatMap((pet) => visitsOf(state, pet));
  // Puts the visits of all the client's pets in one order, oldest first, and takes the last.
  // Without visits the result is undefined.
  return visits.sort((a, b) => a.start.localeCompare(b.start)).at(-1)?.hospitalId;
}

const centre = (latitude: string, longitude: string) => ({
  latitude: Number(latitude),
  longitude: Number(longitude),
});

/** Positions of 0 and 0 stand for "not known"; the distance is then 0 too. */
function withDistance(hospital: Hospital, query: Record<string, string>): HospitalRecord {
  // One coordinate other than 0 is enough for a position to count as known, so 0 and -80 is
  // measured. Text that is no number gives NaN, which counts as not known.
  const distance = (latitude = '0', longitude = '0') =>
    Number(latitude) || Number(longitude)
      ? Number(miles(hospital, centre(latitude, longitude)).toFixed(1))
      : 0;
  const Distance = distance(query.latitude, query.longitude);
  return {
    ...hospital.record,
    Distance,
    DistanceFromDeviceLocation: distance(query.deviceLatitude, query.devicelongitude),
    FormattedDistance: String(Distance),
  };
}
