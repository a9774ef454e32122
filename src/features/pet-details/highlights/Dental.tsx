import { MY_PET_TEXTS } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { CareBody, NextExam, type CareBodyProps } from './CareBody';
import { PlanOffer } from './PlanOffer';

/** The plan that has dental care in it. */
export const DENTAL_PLAN = 'Silverpaw Select';

/** The exam of the pet's teeth. */
export const Dental = ({ pet, care }: CareBodyProps) => (
  <CareBody care={care}>
    {care.StatusColor !== 'gray' && <NextExam care={care} testID="comprehensive/nextdue-txt" />}
    {pet.PlanName === DENTAL_PLAN && (
      <PlanOffer isMember={pet.IsVWP} text={MY_PET_TEXTS.FOR_PET_YOU_LOVE} care="dental" />
    )}
  </CareBody>
);
