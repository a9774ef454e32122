import { settings } from '@/foundation/settings';

/** The words of the choice of a pet to chat about. */
export const ChatTexts = {
  WHICH_PET_YOU_LIKE: 'Which pet are we chatting about?',
  WHICH_PET_YOU_LIKE_SUB: 'Select a pet to continue.',
  PET_ACTIVE_PLAN_MSZ: 'Care Talk™ is only available for pets on an active plan.',
  PLAN_TITLE: 'Vantory Wellness Plans®',
  PLAN_MSZ: 'Keep your pet happy and healthy with affordable, preventive petcare packages!',
  PLAN_BTN: 'See VWP packages',
  WELLNESS_URL: settings.wellnessPlans,
} as const;
