import type { RecommendedAppointment } from '@/store/home/types';

type Suggestion = Pick<RecommendedAppointment, 'RecommendationsCTA' | 'AppointmentType'>;

const names = ({ RecommendationsCTA }: Suggestion, word: string) =>
  !!RecommendationsCTA?.includes(word);

/** Does the client have to call for a suggested visit, because the hospital books it itself? */
export const isBookedByPhone = (item: Suggestion) =>
  names(item, 'Call to') || names(item, 'dental');

/** Two exams in one suggestion, comprehensive and dental: the first can be booked online all the same. */
export const asksForBothExams = (item: Suggestion) =>
  names(item, 'comprehensive') && names(item, 'dental');

/** The reason that the booking wizard ticks: a routine visit, a vaccination or an exam. */
export function reasonOf(item: Suggestion) {
  if (names(item, 'routine')) return 87;
  return item.AppointmentType?.toLowerCase() === 'vaccination' ? 1 : 2;
}
