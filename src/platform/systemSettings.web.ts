/** A page cannot open the browser's settings. */
export const openAppSettings = async () => undefined;
export const openSystemSettings = async () => undefined;
