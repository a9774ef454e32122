import { API_URLS } from '@/foundation/tables/endpoints';
import type { ChangeRequest, OpenChanges } from './api/openChanges';
import type { MakeAppointmentRequest } from './booking/types';

/** Sent again after a new start, a visit or pet would be there twice. Other changes may hold a password. */
const LASTING = [API_URLS.MAKE_AN_APPOINTMENT, API_URLS.ADD_PET].map(({ URI }) => URI);

/** The open changes that outlive the app, as the phone keeps them. */
export const writeChanges = ({ tries, last }: OpenChanges) =>
  JSON.stringify(
    { tries: tries.filter(({ request }) => LASTING.includes(request.url.URI)), last },
    (name, value: unknown) => (LEFT_OUT.includes(name) ? undefined : value),
  );

const LEFT_OUT = [
  // The free times of one hospital take megabytes: an Android phone would write them, but read nothing back.
  'TimeSlotsForHospital',
  'SortedSlots',
  // Where a guest was and what his code belonged to matter only while he books.
  'VISIT_PLACE',
  'securityCode',
];

/** The id of the client who has sent the change; a guest has none. */
export function clientOf({ data = {} }: ChangeRequest) {
  const { ClientId, clientId = ClientId } = data as { ClientId?: string; clientId?: string };
  return clientId;
}

/** The time of the visit has come: whether it was booked matters no more. */
export function isOver({ data = {} }: ChangeRequest) {
  const { Appointments } = data as Partial<MakeAppointmentRequest>;
  return !!Appointments && Appointments[0].AppointmentStartTimeUnix * 1000 < Date.now();
}
