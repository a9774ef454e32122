import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  Breeds: () => import('./unlinked/Breeds'),
  ContactInfo: () => import('./contact/ContactInfo'),
  GuestTellAboutPet: () => import('./guest-pet/GuestTellAboutPet'),
  GuestValidation: () => import('./unlinked/GuestValidation'),
  GuestValidationEmail: () => import('./unlinked/GuestValidationEmail'),
  HaveWeMet: () => import('./have-we-met/HaveWeMet'),
  MoreAbout: () => import('./unlinked/MoreAbout'),
  NotesForTheVet: () => import('./notes/NotesForTheVet'),
  TellUsAboutYourPet: () => import('./unlinked/TellUsAboutYourPet'),
  VisitType: () => import('./unlinked/VisitType'),
  WhatsGoingOn: () => import('./illness/WhatsGoingOn'),
  WhatsGoingOnPreventiveCare: () => import('./unlinked/WhatsGoingOnPreventiveCare'),
  WhoAreWeScheduling: () => import('./client-pet/WhoAreWeScheduling'),
  WhyAreYouComingIn: () => import('./reasons/WhyAreYouComingIn'),
};
