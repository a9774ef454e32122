import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  AddPet: () => import('./add/AddPet'),
  MyPetUpdatePetImage: () => import('./profile/MyPetUpdatePetImage'),
  ReviewPet: () => import('./profile/ReviewPet'),
};
