import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  AddPet: () => import('./add/AddPet'),
  MyPetUpdatePetImage: () => import('./profile/MyPetUpdatePetImage'),
  ReviewPet: () => import('./profile/ReviewPet'),
  AddBreeds: () => import('./unlinked/AddBreeds'),
  PetDetailsInfoScreen: () => import('./unlinked/PetDetailsInfoScreen'),
  PetGender: () => import('./unlinked/PetGender'),
  WhatBreed: () => import('./unlinked/WhatBreed'),
  WhatBreedModal: () => import('./unlinked/WhatBreedModal'),
  UpdatePetImage: () => import('./unlinked/UpdatePetImage'),
  YourPetsScreen: () => import('./unlinked/YourPetsScreen'),
  DeletedPetScreen: () => import('./unlinked/DeletedPetScreen'),
};
