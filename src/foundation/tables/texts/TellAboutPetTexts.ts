import { AddPetTexts } from './AddPetTexts';

/** The words of the guest's pet form: those of adding a pet, but for these. */
export const TellAboutPetTexts = {
  ...AddPetTexts,
  TITLE: 'Tell us about your pet',
  PET_NAME: 'Pet name',
  PETTIPSTWO:
    'Maximum length is 30 characters.\nThe following characters are not allowed:\n/\\ + & # ^ _ : = | ? , { } ~ @ $ % * [ ] < > !',
  OTHER_SPICES_TITLE1: 'You may need a special kind of',
  OTHER_SPICES_TITLE2: 'appointment',
  OTHER_SPICES_MESSAGE1: 'Please call instead to make sure we have',
  OTHER_SPICES_MESSAGE2: 'the right staff.',
  OTHER_SPICES_BTN: 'Find a Lorvane location',

  // Nothing reads the texts below.
  EXITDECS:
    'If you leave now, your appointment will not be scheduled and your info will not be saved.',
} as const;
