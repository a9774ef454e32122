import { View } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { MY_PET_TEXTS as texts } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useOpenPetPage } from '@/navigation';
import type { PetItem } from '@/store/home/types';
import { OfferCard } from '../shared/OfferCard';

/** The pet's plan, and the way to its payments. */
export function VWPCard({ pet }: { pet: PetItem }) {
  const openPetPage = useOpenPetPage();
  const title = pet.IsLorvaneAccessPlan ? texts.LAP_TEXT : texts.VWP_TEXT;
  const plan = pet.IsLorvaneAccessPlan ? '' : (pet.PlanName ?? '');

  return (
    <View testID={tID('MyPets/Highlights/vwp')}>
      <OfferCard
        picture={pet.IsLorvaneAccessPlan ? ImageAssets.access_plan_big_img : ImageAssets.vwp_promo}
        title={title}
        text={
          <>
            <Active testID={tID('MyPets/Highlights/vwp/active-txt')} />
            {plan && '\n'}
            <TextView
              size={14}
              color={Theme.colors.text.secondary}
              testID={tID('MyPets/Highlights/vwp/activecare-txt')}
            >
              {plan}
            </TextView>
          </>
        }
        button={texts.PAYMENT_DETAILS}
        accessibilityLabel={[title, texts.ACTIVE, plan, texts.PAYMENT_DETAILS]
          .filter(Boolean)
          .join('. ')}
        accessibilityHint="Tap to navigate to plan details"
        testID="MyPets/Highlights/vwp/action-btn"
        onPress={() => {
          fireAnalyticEvent('pet_vwp_payment_details');
          openPetPage('PaymentDetails');
        }}
      />
    </View>
  );
}

export const Active = ({ testID }: { testID?: string }) => (
  <TextView
    size={14}
    font={Theme.fonts.PoppinsSemiBold}
    color={Theme.colors.background.stongGreen}
    testID={testID}
  >
    {texts.ACTIVE}
  </TextView>
);
