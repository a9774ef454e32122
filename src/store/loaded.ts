import { returnCount } from '@/platform/appState';

/** What one page loads and others show, too. Records are one pet's. */
export type Shared = 'pets' | 'visits' | `${'care' | 'records' | 'boarder record'} of ${string}`;

const loads = new Map<Shared, number>();

/** Notes that something has come from the services. */
export const noteLoaded = (what: Shared) => void loads.set(what, returnCount());

/** How often the user had come back to the app when something was loaded last. */
export const loadedAt = (what: Shared) => loads.get(what) ?? 0;
