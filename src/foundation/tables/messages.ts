export const constants = {
  /** Shown when a request fails and nothing better can be said. */
  TOAST_MESSAGE: 'Something went wrong. Please try again later.',
} as const;

export const INTERNET_OFFLINE_MESSAGE = 'Network not available. Please reconnect and try again.';

/** No answer came to a change, or one that proves nothing, and nobody can tell whether it was made. What the user had better do. */
export const UNSURE = {
  CHANGE:
    'We got no clear answer, so this may already have been done. Please try again: we’ll check first.',
  /** For a guest, who has no list of visits. */
  CANCELLATION:
    'We got no clear answer, so your appointment may already be cancelled. Please call the hospital to make sure.',
  PET: 'We got no clear answer, so your pet may already have been added. Please try again: we’ll check before we add another one.',
  PHOTO:
    'The photo may not have been saved. If it’s missing on your pet’s page, please add it there again.',
  CHECK_IN: 'We couldn’t check whether your answers have arrived. Please send them again.',
  MAIL: 'We got no clear answer, so the email may be on its way. Please check your inbox before you try again.',
  PASSWORD:
    'We got no clear answer, so your password may already have been changed. Next time you log in, try the new one first.',
  NEW_ACCOUNT:
    'We got no clear answer, so your account may already be there. Please try again: we’ll check before we create another one.',
  PREFERENCES: 'We got no clear answer, so your choices may not have been saved. Please try again.',
  DELETION:
    'We got no clear answer, so your online account may already have been deleted. If so, you will be signed out.',
} as const;

/** What a message tells beyond the headline of the error sheet, and the offline page. */
export const adviceOf = (message: string) =>
  message.replace(constants.TOAST_MESSAGE, '').replace(INTERNET_OFFLINE_MESSAGE, '').trim() ||
  undefined;

export const DIRECTION_MESSAGE = 'Tap here to get direction';
