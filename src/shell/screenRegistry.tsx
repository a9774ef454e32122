import { lazyView } from '@/components/core/lazyView';
import { screens as accountCreation } from '@/features/account-creation/screens';
import { screens as appointments } from '@/features/appointments/screens';
import { screens as home } from '@/features/home/screens';
import { screens as petDetails } from '@/features/pet-details/screens';
import { screens as petProfile } from '@/features/pet-profile/screens';
import { screens as precheckin } from '@/features/precheckin/screens';
import { screens as profile } from '@/features/profile/screens';
import { screens as records } from '@/features/records/screens';
import { screens as schedulingBooking } from '@/features/scheduling-booking/screens';
import { screens as schedulingIntake } from '@/features/scheduling-intake/screens';
import { screens as signin } from '@/features/signin/screens';
import { screens as virtualVisit } from '@/features/virtual-visit/screens';
import { screens as visitDetails } from '@/features/visit-details/screens';
import type { ScreenLoaders } from '@/navigation/screenLoaders';
import { screens as shell } from './screens/screens';

export const loaders: ScreenLoaders = {
  ...shell,
  ...accountCreation,
  ...appointments,
  ...home,
  ...petDetails,
  ...petProfile,
  ...precheckin,
  ...profile,
  ...records,
  ...schedulingBooking,
  ...schedulingIntake,
  ...signin,
  ...virtualVisit,
  ...visitDetails,
};

type Screen = ReturnType<typeof lazyView>;

const screens = new Map<string, Screen>();

/** The screen of a component name; always the same component, or a route would mount anew. */
export function screenNamed(component: string): Screen {
  let screen = screens.get(component);
  if (!screen) {
    screen = lazyView(loaders[component]);
    screens.set(component, screen);
  }
  return screen;
}
