/*
 * Lists the visit types and the reasons for a visit, and translates booked ones into the wording
 * of the hospitals' calendar. A reason belongs to a type through `ApptTypeId`. The two lookups,
 * `parentReason` and `reasonDescription`, return a text even for an id they don't know, so callers
 * need no check of their own.
 */
import type { VisitReason, VisitTypeRecord } from '@/store/scheduling/types';

export const visitTypes: VisitTypeRecord[] = [
  type(1, 'Preventive Care', 'Exams, vaccinations and parasite control'),
  type(2, 'New Patient', 'First visit with us'),
  type(3, 'Illness', 'Your pet does not feel well'),
  type(4, 'Injury', 'Your pet is hurt'),
];

/**
 * The id fills both `AppointmentTypeId` and `Key`. Type 1 alone allows several reasons at once.
 */
function type(id: number, Text: string, Description: string): VisitTypeRecord {
  return {
    AppointmentTypeId: id,
    Text,
    icon: 'icon-vaccinations',
    Key: id,
    active: true,
    Description,
    ShowDescription: true,
    MultipleReasons: id === 1,
    SchedulerReasons: null,
  };
}

/**
 * The first number is the reason's id, the second that of its visit type: 87 is a reason of type
 * 1. The ids have gaps and are not in order, so find a reason by id, not by position.
 */
export const reasons: VisitReason[] = [
  reason(1, 1, 'Vaccination', 15),
  reason(2, 1, 'Comprehensive exam', 30, 'vwp'),
  reason(87, 1, 'Routine visit', 30),
  reason(201, 1, 'Exam/consultation', 30),
  reason(3, 2, 'New patient', 30, 'new'),
  reason(18, 3, 'Vomiting or diarrhea', 30),
  reason(19, 3, 'Coughing or sneezing', 30),
  reason(20, 3, 'Not eating or drinking', 30),
  reason(21, 3, 'Skin or ear problem', 30),
  reason(89, 3, 'Eye problem', 30),
  reason(90, 3, 'Low energy', 30),
  reason(91, 3, 'Trouble urinating', 30),
  reason(92, 3, 'Other illness', 30),
  reason(53, 4, 'Limping', 30),
  reason(98, 4, 'Other traumatic injury', 30),
  reason(54, 4, 'Bite or wound', 30),
];

/**
 * One id fills three fields, as a string in `Value`. Reasons 2 and 3 pass their own `PetTypeKey`;
 * the rest take 'nwp'.
 */
function reason(
  id: number,
  ApptTypeId: number,
  Text: string,
  Duration: number,
  PetTypeKey = 'nwp',
): VisitReason {
  return {
    AppointmentReasonId: id,
    PetTypeKey,
    TypeKey: id,
    ApptTypeId,
    Text,
    Value: String(id),
    Duration,
    active: true,
    Disabled: false,
    Description: Text,
  };
}

/**
 * Type 2 has no entry because the fallback in `parentReason` already yields 'New Patient' for it.
 */
const parentReasons: Record<number, string> = {
  1: 'Preventive Care',
  3: 'Illness',
  4: 'Injury',
};

/** How the hospitals' own calendar names a booked visit type. */
export const parentReason = (typeId: number) => parentReasons[typeId] ?? 'New Patient';

/**
 * These win over any text passed in: reason 1 is 'Vaccination' in `reasons` but
 * 'Vaccination/Deworming' here. Reason 18 has no entry, so it takes the caller's text or else
 * 'Vomiting or diarrhea'.
 */
const descriptions: Record<number, string> = {
  1: 'Vaccination/Deworming',
  2: 'Comprehensive Exam',
  87: 'Examination/Consultation',
  201: 'Examination/Consultation',
};

/** How the hospitals' own calendar names a booked reason. */
export const reasonDescription = (reasonId: number, text?: string) =>
  descriptions[reasonId] ??
  text ??
  reasons.find(({ AppointmentReasonId }) => AppointmentReasonId === reasonId)?.Text ??
  'Examination/Consultation';
