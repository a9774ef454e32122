import { reasons, visitTypes } from '../data/reasons';
import { breeds, species } from '../data/species';
import type { Endpoints } from '../endpoint';

/** What a visit can be for, and which animals there are. */
export const schedulerApi: Endpoints = {
  'GET SchedulerApi/GetSchedulerVisitTypes': () => visitTypes,
  'GET SchedulerApi/GetSchedulerReasons': () => reasons,
  'GET BreedsApi/GetAllSpecies': () => species,
  'GET BreedsApi/GetAllBreeds': () => breeds,
};
