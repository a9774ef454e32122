/** To a browser the request itself says so; the services would have to allow the header. */
export const notStored = {};
