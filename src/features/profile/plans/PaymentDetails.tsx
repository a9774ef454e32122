/*
 * Shows the plan of one pet with its payments and terms, and a button that leads to the account on
 * the web. AboutPet supplies the pet, and Plan asks for the payments with a request that reports
 * back through onSuccess and onFailed. The reply is not passed along as props: Payments and
 * PlanTerms read it from the store themselves. Placeholders, details or a failure with a retry
 * show according to one combined state, while the button for managing the plan is there in each of
 * them.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { PageColumn } from '@/components/containers/PageColumn';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { CardButton } from '@/components/core/CardButton';
import { LoadFailure } from '@/components/core/LoadFailure';
import { Placeholder } from '@/components/core/Placeholder';
import { Title } from '@/components/core/Title';
import { useFresh } from '@/components/core/useFresh';
import { useLoad } from '@/components/core/useLoad';
import { AboutPet } from '@/components/pets/AboutPet';
import { PlanSummary } from '@/components/pets/PlanSummary';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { openSignedIn } from '@/foundation/device/webHandOff';
import { settings } from '@/foundation/settings';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { tID } from '@/foundation/theme/scaling';
import { store, useAppDispatch, useAppSelector } from '@/store';
import type { PetItem } from '@/store/home/types';
import { initGetWellnessPlanAgreementsForPatient } from '@/store/records/requests';
import { noPayment } from '@/store/records/slice';
import { Payments } from './Payments';
import { PlanTerms } from './PlanTerms';

/** The wellness plan of the open pet, and what is paid for it. */
export default function PaymentDetails() {
  return <AboutPet>{(pet) => <Plan pet={pet} />}</AboutPet>;
}

/**
 * A component of its own, so that its hooks run with a pet at hand and need no case for a missing
 * one.
 */
function Plan({ pet }: { pet: PetItem }) {
  const dispatch = useAppDispatch();
  const clientId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.ClientGuid);
  const patientId = pet.PatientGuid;
  // Compares by identity with the shared noPayment object: the details count as unknown just as
  // long as the store holds that very object. A copy of it with the same content would count as
  // known.
  const arePaymentsKnown = useAppSelector(
    (state) => state.MY_PET_REDUCER.PAYMENT_DETAILS !== noPayment,
  );
  const [progress, loadPayments] = useLoad((onSuccess, onFailed) => {
    dispatch(initGetWellnessPlanAgreementsForPatient({ clientId, patientId, onSuccess, onFailed }));
  });

  // Known details win over the progress of a request. With details in the store, a repeated load
  // that is 'loading' or 'failed' still gives 'loaded', so the page neither falls back to
  // placeholders nor shows the failure.
  const payments = arePaymentsKnown ? 'loaded' : progress;
  useFresh(loadPayments);
  // useFocusEffect runs again when its callback changes, so useCallback keeps the event to one for
  // each time the screen gets the focus, not one for each render. The void keeps the effect from
  // returning something that would be taken for a cleanup.
  useFocusEffect(useCallback(() => void fireAnalyticEvent('Plan_And_Billing_Screen_View'), []));

  const managePlan = () => {
    fireAnalyticEvent('Profile_Manage_Vwp_Cta');
    // Reads the store at the moment of the press, so the screen need not render again whenever
    // that part of the state changes.
    openSignedIn(store.getState().PERSIST_REDUCER, settings.accountPath);
  };

  return (
    <ScrollContainerView>
      <PageColumn style={styles.page}>
        <Title>Plan & billing</Title>
        {payments === 'loading' ? (
          <LoadingPlan />
        ) : (
          <View style={styles.plan}>
            <PlanSummary pet={pet} />
          </View>
        )}
        {payments === 'loaded' && (
          <>
            <Payments />
            <PlanTerms />
          </>
        )}
        {payments === 'failed' && <LoadFailure what="payments" onRetry={loadPayments} />}
        <CardButton
          type="buttonIconOrange"
          title="Manage plan & payments"
          iconSrc={IconAssets.external_link}
          iconSize="medium"
          paddingRight={14}
          accessibilityLabel="Manage plan and payments."
          accessibilityHint="opens Offsite link"
          testID={tID('MyPets/Highlights/PaymentDetails/manage-plan-btn')}
          onPress={managePlan}
        />
      </PageColumn>
    </ScrollContainerView>
  );
}

/**
 * Takes up about the room of what follows: one block for the summary and two rows of two for the
 * four payment tiles. The strings serve only as keys.
 */
const LoadingPlan = () => (
  <>
    <Placeholder height={100} />
    {['tiles', 'more tiles'].map((row) => (
      <View key={row} style={styles.placeholders}>
        <Placeholder width="48%" height={100} />
        <Placeholder width="48%" height={100} />
      </View>
    ))}
  </>
);

const styles = StyleSheet.create({
  page: { gap: 16 },
  plan: {
    ...cardFrame,
    minHeight: 100,
    flexDirection: 'row',
    padding: 14,
  },
  placeholders: { flexDirection: 'row', justifyContent: 'space-between' },
});
