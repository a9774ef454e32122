/** The words of the check-in before a visit. */
export const PrecheckinTexts = {
  NEXT: 'Next',
  AuthorizationToProvideCare: 'AUTHORIZATION TO PROVIDE CARE',
  AGREE: 'Yes, I agree',
  REJECT: 'No, go back',
  QUESTION_ITEM_SELECTION_TEXT: 'Select all',
  ANESTHESIA_APPOINTMENT: 'Anesthesia appointment acknowledgment',
  ANESTHESIA_APPOINTMENT_UNDERSTAND: 'I understand the instructions',
  CALL_NOW: 'Questions? Call now!',
  CALL_NOW_ICON: 'call icon',
  CALL_NOW_ICON_HINT: 'This is the call icon to make call',
  TAP_HERE: 'make call',
  TAP_HERE_HINT: 'Tap here to make call',
  GOT_IT: 'Got it',
  POPUPMESSAGE: 'Want updates on your appointment?',
  STAYNOTIFICATION: 'Stay informed by allowing notifications from Lorvane on your device.',
  POPUP_OPEN: 'Open settings',
  POPUP_NOT_RIGHT: 'Not now',
  /** For whoever has left the page meanwhile. */
  SAVED: 'Your pre-check is complete.',
  /** What a typed answer may not hold. */
  KEYBOARD_REGEX: /[^0-9A-Za-z.,\s]/gi,
} as const;
