import { Theme } from '@/foundation/theme/Theme';
import type { StepOf } from '@/navigation/routes';

const { borderBlue, shadowBlue } = Theme.colors.common;

/** How far a booking is, of eight. */
const PLACES = {
  HaveWeMet: 1,
  GuestTellAboutPet: 2,
  WhyAreYouComingIn: 3,
  WhatsGoingOn: 4,
  NotesForTheVet: 5,
  ChoseLocations: 6,
  EverythingLooksOk: 6,
  ContactInfo: 7,
} satisfies { [step in StepOf<'booking'>]?: number };

export type WizardStep = keyof typeof PLACES;

/** Route parameters that show the booking wizard's progress in the header. */
export const wizardProgress = (step: WizardStep) => ({
  isMiddleProgressBar: true,
  progressPoints: 8,
  progressValue: PLACES[step],
  progresbarExtraProps: {
    progressBG: borderBlue,
    constainerBG: shadowBlue,
    constainerH: 12,
    constainerP: 2,
    constainerBR: 30,
  },
});
