import { select } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { SHORT_PATIENCE } from '@/platform/timeLimit';
import { callApi } from '../api';
import type { SpeciesRecord } from '../scheduling/types';
import type { RootState } from '../slices';

/** The species with their numbers. They are asked for here when the wizard has failed to load them. */
export function* knownSpecies() {
  const { SPECIES } = yield* select((state: RootState) => state.ADDPET_REDUCER);
  if (SPECIES.length > 0) return SPECIES;
  const { data } = yield* callApi<SpeciesRecord[]>({
    url: API_URLS.GET_SPECIES,
    isQuiet: true,
    // The booking waits for them, and can do without.
    timeLimit: SHORT_PATIENCE,
  });
  return Array.isArray(data) ? data : [];
}
