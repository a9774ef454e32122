import type { ComponentProps } from 'react';
import { ExitModal } from '@/components/overlays/ExitModal';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { useAppSelector } from '@/store';
import { mayBeBooked } from '@/store/booking/mayBeBooked';

type ExitQuestionProps = Omit<ComponentProps<typeof ExitModal>, 'title'> & { title?: string };

/** Asks whoever is about to leave a booking. That all will be lost is said only while it is certain. */
export function ExitQuestion({
  title = CommonTexts.EXITTITLE,
  description = CommonTexts.EXITDECS,
  ...question
}: ExitQuestionProps) {
  const isUnsure = useAppSelector(mayBeBooked);
  return (
    <ExitModal
      title={title}
      description={isUnsure ? CommonTexts.EXIT_MAY_BE_BOOKED : description}
      {...question}
    />
  );
}
