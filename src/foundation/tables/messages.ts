export const constants = {
  /** Shown when a request fails and nothing better can be said. */
  TOAST_MESSAGE: 'Something went wrong. Please try again later.',
  /** No answer came to a change, and nobody can tell whether it was made. */
  UNSURE_MESSAGE:
    'The connection was lost, so this may have been done already. Please check before you try again.',
} as const;

export const DIRECTION_MESSAGE = 'Tap here to get direction';
