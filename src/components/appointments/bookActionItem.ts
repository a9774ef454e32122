import { beginBooking } from '@/components/wizard/beginBooking';
import { reasonOf } from '@/foundation/rules/actionItems';
import type { RouteName } from '@/navigation';
import { store } from '@/store';
import { initResetPetDetails } from '@/store/home/requests';
import type { RecommendedAppointment } from '@/store/home/types';

/** Starts the booking of a suggested visit; who leaves it returns to `screenOnClose`. */
export function bookActionItem(item: RecommendedAppointment, screenOnClose: RouteName) {
  const petId = item.PatientId;
  const pet = store
    .getState()
    .HOME_REDUCER.AllPetList.find(({ PatientGuid }) => PatientGuid === petId);
  if (pet) store.dispatch(initResetPetDetails({ petVal: petId, petDetails: pet }));
  beginBooking({ petId, apptType: reasonOf(item), returnTo: screenOnClose });
}
