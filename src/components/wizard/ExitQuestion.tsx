/*
 * Picks the exit dialog's message from two facts in the store, and hands everything else on to
 * ExitModal.
 */
import type { ComponentProps } from 'react';
import { ExitModal } from '@/components/overlays/ExitModal';
import { AppointmentTexts } from '@/foundation/tables/texts/AppointmentTexts';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { useAppSelector } from '@/store';
import { mayBeBooked } from '@/store/booking/mayBeBooked';

type ExitQuestionProps = Omit<ComponentProps<typeof ExitModal>, 'title'> & { title?: string };

/** Asks whoever is about to leave a booking, and says what becomes of the visit. */
export function ExitQuestion({
  title = CommonTexts.EXITTITLE,
  description = CommonTexts.EXITDECS,
  ...question
}: ExitQuestionProps) {
  const isUnsure = useAppSelector(mayBeBooked);
  const isMoving = useAppSelector((state) => state.SCHEDULE_REDUCER.isReschedule);
  // Each pair holds the message for a request that may have gone through, then the one for all
  // other cases. A caller's description therefore shows only when no visit is being moved and
  // mayBeBooked is false.
  const [whenUnsure, whenCertain] = isMoving
    ? [CommonTexts.EXIT_MAY_BE_MOVED, AppointmentTexts.NO_PROBLEM_BODY_TEXT]
    : [CommonTexts.EXIT_MAY_BE_BOOKED, description];
  return (
    <ExitModal title={title} description={isUnsure ? whenUnsure : whenCertain} {...question} />
  );
}
