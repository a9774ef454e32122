/** Spread on what is pressed to close something; only a browser needs it. */
export const keepFocus = {};
