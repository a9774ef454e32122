/*
 * Shows when the next exam is due and, below it, what the pet's plan includes, worded by whether
 * the pet has the access plan.
 */
import { ImageAssets } from '@/components/assets';
import { MY_PET_TEXTS } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { CareBody, NextExam, type CareBodyProps } from './CareBody';
import { PlanOffer } from './PlanOffer';

/** The exam that comes with the pet's plan. */
export const Comprehensive = ({ pet, care }: CareBodyProps) => (
  <CareBody care={care}>
    <NextExam care={care} testID="comprehensive/nextdue-txt" />
    <PlanOffer
      {...(pet.IsLorvaneAccessPlan ? accessPlan : wellnessPlan)}
      isMember
      care="comprehensive"
    />
  </CareBody>
);

/**
 * Brings only a text, while accessPlan adds a name and a picture for PlanOffer.
 */
const wellnessPlan = { text: 'Included in your plan' };
const accessPlan = {
  name: MY_PET_TEXTS.LAP_TEXT,
  picture: ImageAssets.access_plan_small_img,
  text: 'One comprehensive exam\nincluded annually in your plan',
};
