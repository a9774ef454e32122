export const constants = {
  /** Shown when a request fails and nothing better can be said. */
  TOAST_MESSAGE: 'Something went wrong. Please try again later.',
} as const;

/** No answer came to a change, and nobody can tell whether it was made. What the user had better do. */
export const UNSURE = {
  CHANGE:
    'The connection was lost, so this may have been done already. Please check before you try again.',
  PET: 'The connection was lost, so your pet may be added already. Please try again: we’ll look before we add it.',
  PHOTO:
    'The connection was lost, so the photo may not be saved. Please check it on your pet’s page.',
  CHECK_IN:
    'The connection was lost, so your answers may not have arrived. Please send them again.',
  MAIL: 'The connection was lost, so the email may be on its way. Please look for it before you ask again.',
  PASSWORD:
    'The connection was lost, so your password may be changed already. When you log in next, try the new one first.',
  NEW_ACCOUNT:
    'The connection was lost, so your account may be ready. Try to log in with this email and password before you create it again.',
  DELETION:
    'The connection was lost, so your online account may be deleted already. If so, you will be signed out.',
} as const;

export const DIRECTION_MESSAGE = 'Tap here to get direction';
