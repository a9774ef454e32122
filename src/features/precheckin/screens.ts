import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  Acknowledgement: () => import('./steps/Acknowledgement'),
  AuthorizationToProvideCare: () => import('./steps/StartCheckIn'),
  ConfirmationScreen: () => import('./steps/ConfirmationScreen'),
  PopUpMessage: () => import('./steps/PopUpMessage'),
  Questionnaire1: () => import('./steps/Questionnaire1'),
  Questionnaire2: () => import('./steps/Questionnaire2'),
  Questionnaire3: () => import('./steps/Questionnaire3'),
  Questionnaire4: () => import('./steps/Questionnaire4'),
  Questionnaire5: () => import('./steps/Questionnaire5'),
  Questionnaire6: () => import('./steps/Questionnaire6'),
  Summary: () => import('./steps/Summary'),
};
