import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  ContactInfo: () => import('./contact/ContactInfo'),
  GuestTellAboutPet: () => import('./guest-pet/GuestTellAboutPet'),
  HaveWeMet: () => import('./have-we-met/HaveWeMet'),
  NotesForTheVet: () => import('./notes/NotesForTheVet'),
  WhatsGoingOn: () => import('./illness/WhatsGoingOn'),
  WhoAreWeScheduling: () => import('./client-pet/WhoAreWeScheduling'),
  WhyAreYouComingIn: () => import('./reasons/WhyAreYouComingIn'),
};
