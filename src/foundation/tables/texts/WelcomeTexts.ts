/**
 * Holds the words of the welcome page, for clients who log in and for guests alike.
 */
export const WelcomeTexts = {
  LOGIN: 'Log in',
  MAKE_AN_APPOINTMENT_AS_GUEST: 'Make appointment as guest',
  NEW_CREATE_AN_ACCOUNT: 'New? Create account',
  FIND_NEARBY_LOCATION: 'Find a nearby location',
  SAVE_VWP: 'Save up to 20% with Vantory Wellness Plans®',
  TERMS_OF_SERVICES: 'Terms of service',
  PRIVACY_POLICY: 'Privacy policy',
} as const;
