import { put, select } from 'typed-redux-saga';
import { resetPhotoURL } from '../../pet-profile/slice';
import { noPayment, resetMyPet, setPaymentDetails } from '../../records/slice';
import { request } from '../../request';
import type { RootState } from '../../slices';
import {
  setInvoiceAndPetItem,
  setIsRecordScreenLoading,
  setRecentPetVisit,
  setRecentPetVisitList,
} from '../slice';
import type { PetItem } from '../types';

interface ResetPetDetails {
  /** The pet's `PatientGuid`. */
  petVal: string;
  petDetails: PetItem | undefined;
  /** What was known of the pet when its pages were left. */
  known?: Pick<RootState, 'HOME_REDUCER' | 'MY_PET_REDUCER'>;
}

/** Opens a pet. Nothing that was loaded for another one stays. */
export const initResetPetDetails = request(
  'HOME_REDUCER/initResetPetDetails',
  function* initResetPetDetailsWorker({ petVal, petDetails, known }: ResetPetDetails) {
    const { PetItem } = yield* select((state: RootState) => state.HOME_REDUCER);
    // First of all, so that pages of the other pet keep what they show.
    yield* put(setInvoiceAndPetItem({ InvoicePatientId: petVal, PetItem: petDetails }));
    if (PetItem?.PatientGuid !== petVal) {
      yield* put(resetMyPet(known?.MY_PET_REDUCER));
      yield* put(setRecentPetVisit({ data: [] }));
      yield* put(setRecentPetVisitList({ data: known?.HOME_REDUCER.RecentPetVisitList ?? [] }));
      // What was still on its way for the other pet is dropped.
      yield* put(setIsRecordScreenLoading(false));
    }
    yield* put(resetPhotoURL());
    yield* put(setPaymentDetails(noPayment));
  },
  { latestOnly: true },
);
