/** The words of the page that follows a pet through its visit. */
export const VisitTrackerTexts = {
  CHECKEDIN: 'Checked In',
  GETTING_CARE: 'Getting care',
  READY_PICKUP: 'Ready for pickup',
  CALL_NOW: 'Have any questions? Call us',
  GOT: 'Got it, see you soon!',
  GET_DIRECTION: 'Need directions?',
} as const;
