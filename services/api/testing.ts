/*
 * Lets a test steer the server by changing the same `state` that the other endpoints work with.
 * Some calls take effect at once, such as ending all sessions or adding visits. Others only set or
 * queue something under `state.switches` for the request handling to act on later. The reading
 * calls return what has been gathered so far.
 */
import { createLongHistory } from '../data/visits';
import { type Endpoints, refuse, same } from '../endpoint';
import {
  type BrokenLine,
  createState,
  type PreparedReply,
  type State,
  type Switches,
} from '../state';

/** Switches for tests and for trying things out; README.md lists them. */
export function testingApi(state: State): Endpoints {
  const done = { done: true };
  return {
    'GET requests': () => state.switches.requests,
    'POST requests/clear': () => {
      state.switches.requests = [];
      return done;
    },
    'GET outbox': () => state.outbox,
    'POST reset': () => {
      // Overwrites the object in place, because the endpoint functions hold on to this very
      // `state` and would not see a new one. The sessions are handed on to the fresh state.
      Object.assign(state, createState(state.sessions));
      return done;
    },
    'POST expire': () => {
      // Ends the sign-ins but leaves the accounts, so clients can sign in again.
      state.sessions = [];
      return done;
    },
    'POST maintenance': async (c) => {
      state.switches.isUnderMaintenance = (await c.req.json<{ on: boolean }>()).on;
      return done;
    },
    'POST dialect': async (c) => {
      state.switches.hasDialect = (await c.req.json<{ on: boolean }>()).on;
      return done;
    },
    'POST delay': async (c) => {
      const { path, milliseconds } = await c.req.json<{ path: string; milliseconds: number }>();
      // Keys are in lower case, so a lookup must lower its path too. Setting a path again replaces
      // its delay.
      state.switches.delays.set(path.toLowerCase(), milliseconds);
      return done;
    },
    'POST next': async (c) => {
      state.switches.replies.push(await c.req.json<PreparedReply>());
      return done;
    },
    'POST lose': async (c) => {
      state.switches.lines.push(await c.req.json<BrokenLine>());
      return done;
    },
    'POST arrive': async () => {
      // `splice(0)` empties the list before the first action runs, so none is carried out twice
      // and one added meanwhile waits for the next call. They run one after another, in the order
      // they came.
      for (const carryOut of state.switches.swallowed.splice(0)) await carryOut();
      return done;
    },
    'POST upgrade': async (c) => {
      state.switches.upgrade = (await c.req.json<{ type: Switches['upgrade'] }>()).type;
      return done;
    },
    'POST visit': async (c) => {
      const { appointmentId, status } = await c.req.json<{
        appointmentId: string;
        status: number | null;
      }>();
      const booking = state.appointments.find(({ id }) => same(id, appointmentId));
      if (!booking) refuse(404, 'There is no such appointment.');
      booking.visitStatus = status;
      return done;
    },
    'POST records': async (c) => {
      const { patientId, count } = await c.req.json<{ patientId: string; count: number }>();
      state.visits.push(...createLongHistory(patientId, count));
      return done;
    },
  };
}
