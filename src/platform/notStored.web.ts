/** In a browser each request's `cache` setting does this; the services would have to allow the header. */
export const notStored = {};
