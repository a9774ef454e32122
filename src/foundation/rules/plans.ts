/*
 * Decides from a pet's record whether its wellness plan runs, whether the plan's comprehensive
 * exam is closed, and which chat plans to show. The plan and exam rules count calendar days; chat
 * orders are picked by type, have their dates read once, are compared with the current moment and
 * then formatted for display.
 */
import { CARE_TALK_PLAN, type CareTalkPlan } from '@/foundation/tables/petTypes';
import type { CareTalkOrder, CareTalkPurchase, PetItem } from '@/store/home/types';
import { daysBetween, formatDate, readDate } from './dates';

const comprehensiveExam = 1;

/**
 * A date of today gives 0 and has not passed, so a plan lasts through its last day.
 */
const hasPassed = (date: Date) => daysBetween(date, new Date()) > 0;

/** The pet's wellness plan runs today. */
export function isVWPPlanValid(pet: PetItem) {
  const end = readDate(pet.PatientSchedulerService?.VWPExpirationDate);
  return end !== undefined && !hasPassed(end);
}

/** The wellness plan does not offer the pet a comprehensive exam now. */
export function getComprehensiveExamDisableStatus(pet: PetItem) {
  const plan = pet.PatientSchedulerService;
  const exam = plan?.Services?.find((service) => service.ServiceID === comprehensiveExam);
  if (!exam?.NextAvailableDate) return true;
  const end = readDate(plan?.VWPExpirationDate);
  if (end && hasPassed(end) && !plan?.IsAutoRenewal) return true;
  // An exam never given is open at once, whatever its next date.
  if (!exam.LastProvidedDate) return false;
  const next = readDate(exam.NextAvailableDate);
  if (!next || daysBetween(new Date(), next) > 0) return true;
  return !plan?.IsAutoRenewal && !!end && daysBetween(next, end) < 0;
}

/**
 * Only the order's side is lowered, so the type has to be in small letters: "Single" matches
 * "single".
 */
export function getCareTalkOrdersByType(type: CareTalkPlan, orders: CareTalkOrder[]) {
  return orders.filter((order) => order.CareTalkType?.toLowerCase() === type);
}

/** The chat plans that still run, the newest purchase first, or null. The first pet carries them all. */
export function getCareTalkNowPlanInfo(
  pets: PetItem[] | null | undefined,
): CareTalkPurchase[] | null {
  const orders = pets?.[0]?.Orders ?? [];
  // Reversing the sort also turns ties round: with equal starts, a single order comes before a
  // family one.
  const running = [
    ...getCareTalkOrdersByType(CARE_TALK_PLAN.MULTI, orders),
    ...getCareTalkOrdersByType(CARE_TALK_PLAN.SINGLE, orders),
  ]
    .map((order) => ({ order, start: readDate(order.StartDate), end: readDate(order.EndDate) }))
    .filter(({ end }) => end && end > new Date())
    .sort((one, other) => Number(one.start) - Number(other.start))
    .reverse();
  if (running.length === 0) return null;
  return running.map(({ order, start, end }) => ({
    Type: order.CareTalkType ?? '',
    StartDate: formatDate(start, 'shortDay'),
    Expiration: formatDate(end, 'shortDay'),
    Pets: petNames(order),
    TotalAmount: order.Price,
  }));
}

/**
 * A single order names just its first pet, even when it lists two.
 */
function petNames(order: CareTalkOrder) {
  const names = (order.Patients ?? []).map((patient) => patient.PatientName);
  const isFamily = order.CareTalkType?.toLowerCase() === CARE_TALK_PLAN.MULTI;
  return isFamily ? names.join(', ') : (names[0] ?? '');
}
