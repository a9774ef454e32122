import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  Breeds: () => import('./older/Breeds'),
  ContactInfo: () => import('./contact/ContactInfo'),
  GuestTellAboutPet: () => import('./guest-pet/GuestTellAboutPet'),
  GuestValidation: () => import('./older/GuestValidation'),
  GuestValidationEmail: () => import('./older/GuestValidationEmail'),
  HaveWeMet: () => import('./have-we-met/HaveWeMet'),
  MoreAbout: () => import('./older/MoreAbout'),
  NotesForTheVet: () => import('./notes/NotesForTheVet'),
  TellUsAboutYourPet: () => import('./older/TellUsAboutYourPet'),
  VisitType: () => import('./older/VisitType'),
  WhatsGoingOn: () => import('./illness/WhatsGoingOn'),
  WhatsGoingOnPreventiveCare: () => import('./older/WhatsGoingOnPreventiveCare'),
  WhoAreWeScheduling: () => import('./client-pet/WhoAreWeScheduling'),
  WhyAreYouComingIn: () => import('./reasons/WhyAreYouComingIn'),
};
