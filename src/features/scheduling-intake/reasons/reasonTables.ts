import type { ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { getComprehensiveExamDisableStatus } from '@/foundation/rules/plans';
import { TRAVEL_CERTIFICATE } from '@/foundation/rules/reasons';
import type { PetItem } from '@/store/home/types';
import type { VisitReason } from '@/store/scheduling/types';
import { illness, injury, newPatient, preventiveCare } from './visitTypes';

/** A reason as the checklist offers it. */
export interface OfferedReason extends VisitReason {
  /** Its place in the table. */
  id: number;
  icon: ImageSourcePropType;
  /** The sentence that the user reads. */
  Description: string;
}

type Kind = Pick<
  OfferedReason,
  'Text' | 'Description' | 'icon' | 'AppointmentReasonId' | 'ApptTypeId' | 'Duration'
>;

const reason = (
  Text: string,
  Description: string,
  icon: ImageSourcePropType,
  AppointmentReasonId: number,
  ApptTypeId: number,
  Duration = 15,
): Kind => ({ Text, Description, icon, AppointmentReasonId, ApptTypeId, Duration });

const {
  icon_reason_checkup_new: checkup,
  icon_reason_illness_new: ill,
  icon_reason_injury_new: injured,
  icon_reason_new_pet_new: newPet,
  icon_reason_new_vet_new: newVet,
  icon_reason_travel_new: travel,
  icon_reason_vaccine_new: vaccine,
} = IconAssets;

export const COMPREHENSIVE_EXAM = 'Comprehensive exam';

const itsTime = 'It’s time for my pet’s vaccination';
const routineVisit = reason(
  'Routine visit for my pet',
  'Just a routine visit for my pet',
  newPet,
  87,
  preventiveCare,
  30,
);
const exam = reason(
  COMPREHENSIVE_EXAM,
  'My pet needs a comprehensive exam',
  checkup,
  2,
  preventiveCare,
  10,
);
const vaccination = reason('Vaccination needed', itsTime, vaccine, 1, preventiveCare);
const sick = [
  reason('Illness', 'My pet is ill', ill, 3, illness),
  reason('Injury', 'My pet is injured', injured, 3, injury),
];

const table = (
  PetTypeKey: 'nwp' | 'vwp',
  kinds: (Kind & Pick<VisitReason, 'Disabled'>)[],
): OfferedReason[] =>
  kinds.map((kind, id) => ({
    id,
    PetTypeKey,
    TypeKey: kind.AppointmentReasonId,
    Value: kind.AppointmentReasonId,
    active: true,
    Disabled: false,
    ...kind,
  }));

/** For guests, and for pets that have never been here. */
export const mockedComingReasons = table('nwp', [
  reason('New pet', 'I have a new pet', newPet, 3, newPatient),
  reason('Changing vet', 'I’m looking to change my vet', newVet, 3, newPatient),
  reason('Vaccination needed', itsTime, vaccine, 3, newPatient),
  reason(
    'General health check',
    'Just a general health check-up for my pet',
    checkup,
    3,
    newPatient,
  ),
  reason(
    TRAVEL_CERTIFICATE,
    'I need a travel health certificate for my pet',
    travel,
    3,
    newPatient,
  ),
  ...sick,
]);

/** For pets without a wellness plan. */
export const reasonNWP = table('nwp', [routineVisit, vaccination, ...sick]);

/** For pets whose plan offers a comprehensive exam now. */
export const reasonVWPCompEnable = table('vwp', [exam, vaccination, ...sick]);

/** For pets whose plan offers no comprehensive exam now; the star points to the notice below the list. */
export const reasonVWPCompDisable = table('vwp', [
  routineVisit,
  { ...exam, Description: `${exam.Description}*`, Disabled: true },
  vaccination,
  ...sick,
]);

/** The reasons to choose from for the pet that is being scheduled; a guest's pet is not known here. */
export function offeredReasons(isClient: boolean, pet: PetItem | null) {
  if (!isClient) return mockedComingReasons;
  if (pet?.IsVWP) {
    return getComprehensiveExamDisableStatus(pet) ? reasonVWPCompDisable : reasonVWPCompEnable;
  }
  return pet?.LastVisit === '' ? mockedComingReasons : reasonNWP;
}

/** The reasons that a care suggestion has already chosen. */
export function suggestedReasons(offered: OfferedReason[], apptType: number | undefined) {
  if (offered === mockedComingReasons) return [];
  return offered.filter((each) => each.AppointmentReasonId === apptType && !each.Disabled);
}
