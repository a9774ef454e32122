import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  Questionnaire3: () => import('./flow/Questionnaire3'),
};
