/** Set while a page begins to load anew, for `useLoad` and for the requests that are dispatched then. */
let refresh: { isUnasked: boolean } | undefined;

/**
 * Has a page load anew: what it shows stays until the answer is there. When the user has only come back to
 * the app, the load `isUnasked`: if it fails, no error sheet opens over what he is doing. This holds until the
 * first `await` of the load: what it dispatches later isn't known to belong to it.
 */
export function loadAnew(load: () => void, isUnasked: boolean) {
  refresh = { isUnasked };
  try {
    load();
  } finally {
    refresh = undefined;
  }
}

export const isLoadedAnew = () => refresh !== undefined;
export const isUnasked = () => refresh?.isUnasked === true;
