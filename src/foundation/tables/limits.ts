/** How often one version of the app may ask for a rating. */
export const MAX_DISPLAY_RATING_POPUP = 4;

export const MAX_RECORD_POPUP_INTERVAL_DAYS = 30;
