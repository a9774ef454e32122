/*
 * Makes two calls in turn, as the renewal is asked for by the number of the agreement that the
 * first one finds. Both replies and the pet's plan from the home state are then reduced to the
 * payment details that are stored.
 */
import { put, select } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callForOpenPet } from '../../home/callForOpenPet';
import { request } from '../../request';
import type { RootState } from '../../slices';
import { readPaymentDetails } from '../paymentDetails';
import { setPaymentDetails } from '../slice';
import type { RenewalInfo, WellnessAgreement } from '../types';

interface GetWellnessPlanAgreements {
  clientId: string | undefined;
  patientId: string | undefined;
  onSuccess: () => void;
  /** Also called for a pet without an agreement. */
  onFailed?: () => void;
}

/** Loads what the open pet's wellness plan costs, and how it goes on. */
export const initGetWellnessPlanAgreementsForPatient = request(
  'MYPET_REDUCER/initGetWellnessPlanAgreementsForPatient',
  function* initGetWellnessPlanAgreementsForPatientApisWorker(payload: GetWellnessPlanAgreements) {
    const { clientId, patientId, onSuccess, onFailed } = payload;
    const { data: agreements } = yield* callForOpenPet<WellnessAgreement[]>({
      url: API_URLS.GET_WELLNESS_PLAN_AGREEMENTS_FOR_PATIENT,
      params: { patientId },
    });
    // Only the last agreement counts: of two, the second. An empty or non-array reply gives
    // undefined, which ends in `onFailed` with the stored payment details unchanged.
    const agreement = Array.isArray(agreements) ? agreements.at(-1) : undefined;
    if (!agreement) return onFailed?.();

    const { data: renewal } = yield* callForOpenPet<RenewalInfo>({
      url: API_URLS.GET_RENEWAL_AGREEMENT_INFO,
      params: { clientId, agreementNumber: agreement.AgreementNumber },
    });
    const { PetItem } = yield* select((state: RootState) => state.HOME_REDUCER);
    const plan = PetItem?.PatientSchedulerService;
    // Without renewal data the load still goes on, and `renewal` is passed as undefined.
    yield* put(setPaymentDetails(readPaymentDetails(agreement, renewal, plan)));
    onSuccess();
  },
);
