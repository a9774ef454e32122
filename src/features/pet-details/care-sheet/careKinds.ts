import type { ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { MY_PET_TEXTS as texts } from '@/foundation/tables/texts/MY_PET_TEXTS';
import type { PetRouteName } from '@/navigation';
import type { CareArea, HistoryType } from '@/store/records/types';

/** The kinds of care that open a sheet. The weight has a page of its own. */
export type SheetArea = Exclude<CareArea, 'WeightBodyCondition'>;

const visitHistory = {
  text: 'See visit history',
  hint: 'Tap to open visit summary  screen.',
  route: 'PetVisitHistory' as const,
};

export interface CareKind {
  title: string;
  icon: ImageSourcePropType;
  /** Where the pet's past care of this kind is listed. */
  history: { text: string; hint: string; route: PetRouteName };
  /** Tells why the pet should come, while no visit is booked. */
  advice: (petName: string) => string;
  /** The `AppointmentReasonId` that the booking begins with. */
  reason?: number;
  /** The kind of history that each of its due items has. */
  items?: Extract<HistoryType, 'Vaccines' | 'Parasites'>;
}

/** What the sheet says of each kind of care. */
export const careKinds: Record<SheetArea, CareKind> = {
  ComprehensiveExams: {
    title: texts.COMPREHENSIVE,
    icon: IconAssets.ic_comprehensive,
    history: visitHistory,
    advice: (petName) =>
      `${petName}’s twice-yearly exam includes evaluating his heart, lungs, ears, eyes, teeth, tummy, tush, and more.`,
    reason: 2,
  },
  PreventivecareCheckup: {
    title: texts.EXAM,
    icon: IconAssets.ic_comprehensive,
    history: visitHistory,
    advice: () => texts.EXAM_WITH_NO_UPCOMING,
  },
  Vaccinations: {
    title: texts.VACCINATIONS,
    icon: IconAssets.ic_injection,
    history: {
      text: 'See vaccine history',
      hint: 'Tap to view full vaccination history',
      route: 'PetVaccineHistory',
    },
    advice: () => texts.VACCINATIONS_NO_UPCOMING,
    reason: 1,
    items: 'Vaccines',
  },
  Dental: {
    title: texts.DENTAL_EXAM,
    icon: IconAssets.ic_dental,
    history: visitHistory,
    advice: (petName) =>
      `${petName}’s yearly dental cleaning can help prevent dental disease, tooth loss, and gum issues.`,
  },
  ParasiteControl: {
    title: texts.PARASITE_CONTROL,
    icon: IconAssets.ic_parasite,
    history: {
      text: 'See medication history',
      hint: 'Tap to view full medication history',
      route: 'PetMedicationHistory',
    },
    advice: () => texts.PARASITE_CONTROL_NO_UPCOMING,
    reason: 87,
    items: 'Parasites',
  },
};
