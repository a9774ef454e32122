import { now, type WallClock, wallClock, workday } from '../dates';
import { clientIds, signIns } from './accounts';
import { type Doctor, doctorsOf } from './doctors';
import { petIds } from './pets';

export interface Booking {
  id: string;
  /** Guests have no client id. */
  clientId?: string;
  patientId?: string;
  patientName: string;
  speciesId?: number;
  hospitalId: number;
  /** Missing where the client takes the next available vet. */
  doctor?: Doctor;
  start: WallClock;
  typeId: number;
  reasonId: number;
  reasonText?: string;
  /** 1 may be confirmed, 2 is confirmed, 5 can no longer be changed. */
  status: number;
  isVirtual: boolean;
  isDropOff: boolean;
  email?: string;
  clientComments: string;
  furtherDescription: string;
  comments: string;
  /** 1 getting care, 2 ready for pick-up, 4 closed; null: the hospital doesn't tell. */
  visitStatus: number | null;
}

export const createAppointments = (): Booking[] => [
  booking('APT-3001', petIds.biscuit, 'Biscuit', {
    start: `${workday(5)}T09:00:00`,
    reasonId: 2,
    clientComments: 'He is nervous on the scale.\nAppointment_reason:Comprehensive exam',
  }),
  booking('APT-3002', petIds.mochi, 'Mochi', {
    start: soon(0),
    hospitalId: 1208,
    typeId: 3,
    reasonId: 21,
    status: 2,
    isVirtual: true,
    speciesId: 5,
    clientComments: 'Appointment_reason:Skin or ear problem',
  }),
  booking('APT-3003', petIds.kiwi, 'Kiwi', {
    start: soon(1),
    status: 2,
    isVirtual: true,
    speciesId: 2,
    clientComments: 'Appointment_reason:Routine visit',
  }),
  booking('APT-3004', petIds.biscuit, 'Biscuit', {
    start: `${workday(24)}T08:00:00`,
    reasonId: 120,
    reasonText: 'Dental Surgery',
    status: 5,
    isDropOff: true,
    hospitalId: 1204,
    clientComments: 'Appointment_reason:Dental cleaning',
  }),
  booking('APT-3005', petIds.waffles, 'Waffles', {
    clientId: clientIds.olivia,
    email: signIns.olivia.email,
    start: `${workday(6)}T10:00:00`,
    reasonId: 201,
    clientComments: 'Appointment_reason:Exam/consultation',
  }),
];

function booking(
  id: string,
  patientId: string,
  patientName: string,
  more: Partial<Booking> & { start: WallClock },
): Booking {
  const hospitalId = more.hospitalId ?? 1201;
  return {
    id,
    clientId: clientIds.maya,
    patientId,
    patientName,
    speciesId: 3,
    hospitalId,
    doctor: doctorsOf(hospitalId)[0],
    typeId: 1,
    reasonId: 87,
    status: 1,
    isVirtual: false,
    isDropOff: false,
    email: 'maya@example.com',
    clientComments: '',
    furtherDescription: '',
    comments: '',
    visitStatus: 1,
    ...more,
  };
}

/** A quarter hour that begins soon, so that right after the start there is a virtual visit to join. */
function soon(quarters: number) {
  const quarter = 15 * 60_000;
  const next = Math.ceil(now() / quarter) + quarters;
  return wallClock('America/Los_Angeles', next * quarter);
}
