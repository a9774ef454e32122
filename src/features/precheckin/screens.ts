import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  Acknowledgement: () => import('./flow/Acknowledgement'),
  AuthorizationToProvideCare: () => import('./flow/StartCheckIn'),
  ConfirmationScreen: () => import('./steps/ConfirmationScreen'),
  PopUpMessage: () => import('./steps/PopUpMessage'),
  Questionnaire1: () => import('./flow/Questionnaire1'),
  Questionnaire2: () => import('./flow/Questionnaire2'),
  Questionnaire3: () => import('./flow/Questionnaire3'),
  Questionnaire4: () => import('./steps/Questionnaire4'),
  Questionnaire5: () => import('./steps/Questionnaire5'),
  Questionnaire6: () => import('./flow/Questionnaire6'),
  Summary: () => import('./steps/Summary'),
};
