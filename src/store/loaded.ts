import { returnCount } from '@/platform/appState';

/** What several pages show, whichever of them has loaded it. Care and records are named with their pet's id. */
export type Shared = 'pets' | 'visits' | `${'care' | 'records' | 'boarder record'} of ${string}`;

const loads = new Map<Shared, number>();

/** Notes that the services have just sent this. */
export const noteLoaded = (what: Shared) => void loads.set(what, returnCount());

/** When this was last loaded, counted in the user's returns to the app: as `returnCount` was then. */
export const loadedAt = (what: Shared) => loads.get(what) ?? 0;
