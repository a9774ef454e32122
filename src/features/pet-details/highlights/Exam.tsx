import { MY_PET_TEXTS } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { CareBody, NextExam, type CareBodyProps } from './CareBody';
import { PlanOffer } from './PlanOffer';

/** The exam of a pet without a plan. */
export const Exam = ({ care }: CareBodyProps) => (
  <CareBody care={care}>
    {care.StatusColor !== 'gray' && (
      <NextExam care={care} testID="mypets/highlights/exam/next-due-txt" />
    )}
    <PlanOffer isMember={false} text={MY_PET_TEXTS.FOR_PET_YOU_LOVE} care="exam" />
  </CareBody>
);
