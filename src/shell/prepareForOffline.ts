/** Phones carry all screens and pictures with them. */
export const prepareForOffline = () => undefined;
