import type { UserInfo } from '@/store/signin/types';
import { type Account, createAccounts } from './data/accounts';
import { type Booking, createAppointments } from './data/appointments';
import { type Client, createClients } from './data/clients';
import { createHospitals, type Hospital } from './data/hospitals';
import { createPets, type Pet } from './data/pets';
import { createVisits, type Visit } from './data/visits';

/** Everything that a request may change. Each start has its own. */
export interface State {
  /** Who is signed in. */
  sessions: UserInfo[];
  accounts: Account[];
  clients: Client[];
  pets: Pet[];
  hospitals: Hospital[];
  appointments: Booking[];
  /** Counts the numbers given to new appointments. */
  bookingsMade: number;
  visits: Visit[];
  /** Uploaded pictures by path. */
  photos: Map<string, Buffer>;
  /** Saved check-ins by appointment, in lower case. */
  checkIns: Map<string, CheckIn>;
  /** Codes and reset links that wait to be used, by the handle that goes with them. */
  secrets: Map<string, string>;
  /** Mails and text messages "sent", newest last. */
  outbox: { to: string; text: string }[];
  switches: Switches;
}

export interface CheckIn {
  appointmentID: string;
  hasSurgeryAcknowledgementConsented: boolean;
  questions: { questionID: number | string; answers: unknown }[];
}

export interface Switches {
  requests: LoggedRequest[];
  isUnderMaintenance: boolean;
  /** The services answer in their dialect, see `dialect.ts`. */
  hasDialect: boolean;
  /** The kind of upgrade that is offered. */
  upgrade: 'force' | 'optional' | null;
  /** How many milliseconds late answers come, by a piece of their address. */
  delays: Map<string, number>;
  replies: PreparedReply[];
  lines: BrokenLine[];
  /** Carries out the requests that never arrived. */
  swallowed: (() => Promise<void>)[];
}

export interface LoggedRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  status: number;
}

/** A fault of the line that the next requests meet. */
export interface BrokenLine {
  /** A piece of the address, in any case. */
  path: string;
  times?: number;
  /** By default only the answer gets lost; false: the request never arrives. */
  arrives?: boolean;
  /** The request is carried out so many milliseconds after the cut. */
  after?: number;
  /** A gateway gives up with this status, such as 504, and the line holds. */
  status?: number;
  /** Not a byte comes back: a browser or a phone may then ask again by itself. */
  isSilent?: boolean;
}

/** What the next requests get in place of their own reply. */
export interface PreparedReply {
  /** A piece of the address, in any case. */
  path: string;
  status?: number;
  body?: unknown;
  times?: number;
}

/** A fresh state; who is signed in may stay so. */
export const createState = (sessions: UserInfo[] = []): State => ({
  sessions,
  accounts: createAccounts(),
  clients: createClients(),
  pets: createPets(),
  hospitals: createHospitals(),
  appointments: createAppointments(),
  bookingsMade: 0,
  visits: createVisits(),
  photos: new Map(),
  checkIns: new Map(),
  secrets: new Map(),
  outbox: [],
  switches: {
    requests: [],
    isUnderMaintenance: false,
    hasDialect: false,
    upgrade: null,
    delays: new Map(),
    replies: [],
    lines: [],
    swallowed: [],
  },
});
