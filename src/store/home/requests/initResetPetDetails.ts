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
}

/** Opens a pet. Nothing that was loaded for another one stays. */
export const initResetPetDetails = request(
  'HOME_REDUCER/initResetPetDetails',
  function* initResetPetDetailsWorker({ petVal, petDetails }: ResetPetDetails) {
    const { PetItem } = yield* select((state: RootState) => state.HOME_REDUCER);
    if (PetItem?.PatientGuid !== petVal) {
      yield* put(resetMyPet());
      yield* put(setRecentPetVisit({ data: [] }));
      yield* put(setRecentPetVisitList({ data: [] }));
      // What was still on its way for the other pet is dropped.
      yield* put(setIsRecordScreenLoading(false));
    }
    yield* put(setInvoiceAndPetItem({ InvoicePatientId: petVal, PetItem: petDetails }));
    yield* put(resetPhotoURL());
    yield* put(setPaymentDetails(noPayment));
  },
  { latestOnly: true },
);
