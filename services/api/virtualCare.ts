/*
 * Leads to a video visit in steps that hand values on. `POST token` gives the service token that
 * the appointment lookup accepts, and the lookup gives a meeting id and an email. The last call,
 * made by a signed-in client, packs a meeting id and an email into the token for the room.
 */
import { type Endpoints, refuse, same, signedIn, withSubscription } from '../endpoint';
import type { State } from '../state';

export const VCARE_KEY = 'local-vcare';

/** What the identity service hands out. */
const SERVICE_TOKEN = 'local-service-token';

/** Visits by video. */
export function virtualCareApi(state: State): Endpoints {
  return {
    'GET virtualCare/Appointment/GetAppointmentByID/:id': withSubscription(
      VCARE_KEY,
      (token) => token === SERVICE_TOKEN,
      (c) => {
        const booking = state.appointments.find(({ id }) => same(id, c.req.param('id')));
        // A visit that isn't virtual is answered like one that doesn't exist.
        if (!booking?.isVirtual) refuse(404, 'There is no such virtual visit.');
        return {
          Twilio: { MeetingID: `room-${booking.id}`, PassCode: '4821' },
          Client: { Email: booking.email },
          Patient: { Name: booking.patientName },
          Associate: {
            FirstName: booking.doctor?.firstName,
            LastName: booking.doctor?.lastName,
            Type: 'DR',
          },
        };
      },
    ),

    'POST virtualCare/function/GetClientAppointmentDetails': signedIn(state, async (c) => {
      const { meetingID, email } = await c.req.json<Record<string, string>>();
      // Base64url has no dot, so the one after the prefix clearly divides the token.
      const access = JSON.stringify({ identity: email, room: meetingID });
      // A token that begins so makes the app use its own stand-ins for room and conversation.
      return { token: `standin.${Buffer.from(access).toString('base64url')}` };
    }),
  };
}

export const identityApi: Endpoints = {
  'POST token': async (c) => {
    const form = await c.req.parseBody();
    // An empty field counts as missing, and a single one is enough for the 400.
    const isComplete = ['grant_type', 'client_id', 'client_secret', 'resource'].every(
      (field) => form[field],
    );
    if (!isComplete) refuse(400, 'A field is missing.');
    return { access_token: SERVICE_TOKEN, token_type: 'Bearer', expires_in: '3600' };
  },
};
