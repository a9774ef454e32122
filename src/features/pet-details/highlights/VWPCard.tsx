import { ImageAssets } from '@/components/assets';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { MY_PET_TEXTS as texts } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useOpenPetPage } from '@/navigation';
import type { PetItem } from '@/store/home/types';
import { Active, PromotionCard } from './PromotionCard';

/** The pet's plan, and the way to its payments. */
export function VWPCard({ pet }: { pet: PetItem }) {
  const openPetPage = useOpenPetPage();
  const { IsLorvaneAccessPlan: isAccessPlan, PlanName: plan } = pet;

  return (
    <PromotionCard
      iconSrc={isAccessPlan ? ImageAssets.access_plan_big_img : ImageAssets.vwp_promo}
      title={isAccessPlan ? texts.LAP_TEXT : texts.VWP_TEXT}
      content={
        <>
          <Active testID="MyPets/Highlights/vwp/active-txt" />
          {!isAccessPlan && !!plan && (
            <TextView
              size={14}
              align="center"
              color={Theme.colors.text.secondary}
              testID={tID('MyPets/Highlights/vwp/activecare-txt')}
            >
              {plan}
            </TextView>
          )}
        </>
      }
      action={{
        type: 'bordered',
        title: texts.PAYMENT_DETAILS,
        accessibilityHint: 'Tap to navigate to plan details',
        onClick() {
          fireAnalyticEvent('pet_vwp_payment_details');
          openPetPage('PaymentDetails');
        },
      }}
      testID="MyPets/Highlights/vwp"
    />
  );
}
