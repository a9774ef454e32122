/** What a page is loading at this moment, without having been told to. */
let refresh: { isUnasked: boolean } | undefined;

/**
 * Has a page load anew: what it shows stays until the answer is there. If the user has done nothing but
 * come back to the app, a failure `isUnasked`: no error sheet opens over what he is doing.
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
