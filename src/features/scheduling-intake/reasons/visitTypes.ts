import type { VisitReason, VisitTypeRecord } from '@/store/scheduling/types';

export const preventiveCare = 1;
export const newPatient = 2;
export const illness = 3;
export const injury = 4;

const shared = { active: true, MultipleReasons: false, SchedulerReasons: null };

/** What is booked, by the type of the chosen reason. */
const visitTypes: Record<number, VisitTypeRecord> = {
  [preventiveCare]: {
    ...shared,
    AppointmentTypeId: 1,
    Key: 1,
    Text: 'Preventive Care',
    icon: 'IconAssets.icon_reason_checkup',
    Description: 'This is preventive care',
    ShowDescription: true,
  },
  [newPatient]: {
    ...shared,
    AppointmentTypeId: -1,
    Key: -1,
    Text: 'New patient',
    icon: '',
    Description: 'New pet',
    ShowDescription: false,
  },
  [illness]: {
    ...shared,
    AppointmentTypeId: 3,
    Key: 3,
    Text: 'Illness',
    icon: 'icon-vaccinations',
    Description: 'This is illness',
    ShowDescription: true,
  },
  [injury]: {
    ...shared,
    AppointmentTypeId: 4,
    Key: 4,
    Text: 'Injury',
    icon: 'icon-vaccinations',
    Description: '',
    ShowDescription: false,
  },
};

/** The types of the chosen illnesses and injuries, about which the next step asks more. */
export const ailments = (chosen: VisitReason[]) =>
  chosen.map(({ ApptTypeId }) => ApptTypeId).filter((type) => type >= illness);

/** How the visit is booked: an illness or injury decides, and of several reasons the last. */
export const visitTypeOf = (chosen: VisitReason[]) =>
  visitTypes[ailments(chosen).at(-1) ?? chosen.at(-1)?.ApptTypeId ?? newPatient];
