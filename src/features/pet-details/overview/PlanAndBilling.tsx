/*
 * Shows the plan's summary as one large button that opens the payment page. The visible content
 * comes from PlanSummary, while the spoken label is put together here from the plan's name,
 * renewal, date and state.
 */
import { StyleSheet } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { Section } from '@/components/core/Section';
import { planStateOf } from '@/components/pets/PlanState';
import { PlanSummary } from '@/components/pets/PlanSummary';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TouchableView } from '@/foundation/primitives';
import { formatDate, readDate } from '@/foundation/rules/dates';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { tID } from '@/foundation/theme/scaling';
import { useOpenPetPage } from '@/navigation';
import type { PetItem } from '@/store/home/types';

/** The pet's wellness plan, and the way to its payments. */
export function PlanAndBilling({ pet }: { pet: PetItem }) {
  const openPetPage = useOpenPetPage();
  // May be missing. The optional chaining below then keeps the page from failing, and the label
  // falls back to "Ends".
  const { PatientSchedulerService: plan } = pet;
  // Used just in the spoken label, so a change of format here does not touch the visible card.
  const end = formatDate(readDate(plan?.VWPExpirationDate), 'longDay');

  // The event is sent before the page opens.
  const open = () => {
    fireAnalyticEvent('Pet_Vwp_Payment_Details');
    openPetPage('PaymentDetails');
  };

  return (
    <Section title="Plan & billing">
      <TouchableView
        accessibilityRole="button"
        accessibilityLabel={`${pet.PlanName ?? ''} ${plan?.IsAutoRenewal ? 'Renews' : 'Ends'} ${end} Status-${planStateOf(pet)}`}
        accessibilityHint="Tap to navigate to plan details"
        activeOpacity={0.6}
        testID={tID('shop/view_cart/external_link')}
        style={styles.card}
        onPress={open}
      >
        <PlanSummary pet={pet} />
        <Icon source={IconAssets.ForwordIconNew} size={20} accessible={false} />
      </TouchableView>
    </Section>
  );
}

/**
 * The own padding and layout follow the shared frame, so they win over any equal keys in it.
 */
const styles = StyleSheet.create({
  card: {
    ...cardFrame,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
  },
});
