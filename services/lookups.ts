import type { Context } from 'hono';
import type { Client } from './data/clients';
import type { Hospital } from './data/hospitals';
import type { Pet } from './data/pets';
import { refuse, same } from './endpoint';
import type { State } from './state';

/** The pet that a request names; it must be the client's own. */
export function petAsked(state: State, client: Client, c: Context): Pet {
  const id = c.req.query('patientId') ?? c.req.query('patientid') ?? c.req.query('petId');
  return petOf(state, client, id);
}

export function petOf(state: State, client: Client, id: string | undefined): Pet {
  return (
    petsOf(state, client).find(({ PatientGuid }) => same(PatientGuid, id)) ??
    refuse(404, 'The client has no such pet.')
  );
}

export const petsOf = (state: State, { ClientID }: Client) =>
  state.pets.filter(({ clientId }) => clientId === ClientID);

/** A pet's visits, newest first. */
export const visitsOf = (state: State, { PatientGuid }: Pet) =>
  state.visits
    .filter(({ patientId }) => patientId === PatientGuid)
    .sort((a, b) => b.start.localeCompare(a.start));

export const hospitalOf = (state: State, id: number | string | undefined): Hospital =>
  state.hospitals.find(({ record }) => record.HospitalId === Number(id)) ??
  refuse(404, 'There is no such hospital.');
