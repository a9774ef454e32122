export const constants = {
  /** Shown when a request fails and nothing better can be said. */
  TOAST_MESSAGE: 'Something went wrong. Please try again later.',
} as const;

export const DIRECTION_MESSAGE = 'Tap here to get direction';
