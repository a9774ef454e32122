/*
 * Puts the state of a pet's plan into words and draws it as a chip, whose icon and look follow
 * from the same words.
 */
import { IconAssets } from '@/components/assets';
import { StateChip } from '@/components/core/StateChip';
import { tID } from '@/foundation/theme/scaling';
import type { PetItem } from '@/store/home/types';

type WithPlan = Pick<PetItem, 'PatientSchedulerService'>;

/**
 * Anything but a set `IsOnHold` gives 'Active', a missing plan included, so the answer doesn't
 * tell whether there is a plan.
 */
export const planStateOf = ({ PatientSchedulerService: plan }: WithPlan) =>
  plan?.IsOnHold ? 'On hold' : 'Active';

/** Whether a pet's plan runs. */
export function PlanState({ pet }: { pet: WithPlan }) {
  const state = planStateOf(pet);
  return (
    <StateChip
      state={state}
      icon={state === 'Active' ? IconAssets.tickIcon : IconAssets.ic_onhold}
      look={state === 'Active' ? 'good' : 'waiting'}
      iconTestID={tID('shop/view_cart/image')}
      testID={tID('shop/view_cart/description')}
    />
  );
}
