/*
 * Puts each suggestion to all three rules, with the third column standing for two answers: "phone
 * and online" means booked by phone and asking for both exams.
 */
import { asksForBothExams, isBookedByPhone, reasonOf } from './actionItems';

// "routine" gives 87 although the type is a vaccination, and the type is matched in any case of
// letters. Without a text or type the visit counts as an exam, booked online.
test.each([
  ['Call to schedule a checkup for ', 'Exam', 'phone', 2],
  ['Schedule dental cleaning for ', 'Dental', 'phone', 2],
  ['Schedule comprehensive and dental exams for ', 'Exam', 'phone and online', 2],
  ['Schedule routine exam for ', 'Vaccination', 'online', 87],
  ['Schedule vaccination for ', 'VACCINATION', 'online', 1],
  [null, undefined, 'online', 2],
])('%j of the type %j is booked by %s', (RecommendationsCTA, AppointmentType, way, reason) => {
  const item = { RecommendationsCTA, AppointmentType };
  expect(isBookedByPhone(item)).toBe(way.startsWith('phone'));
  expect(asksForBothExams(item)).toBe(way === 'phone and online');
  expect(reasonOf(item)).toBe(reason);
});
