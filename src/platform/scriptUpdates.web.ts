/** A page is always the newest. */
export const followScriptUpdates = () => () => undefined;
