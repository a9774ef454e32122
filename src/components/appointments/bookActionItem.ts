import { reasonOf } from '@/foundation/rules/actionItems';
import { goTo, type RouteName } from '@/navigation';
import { store } from '@/store';
import { initResetPetDetails } from '@/store/home/requests';
import type { RecommendedAppointment } from '@/store/home/types';
import { endReschedule, setPetItemInSchedule, setScreenOnClose } from '@/store/scheduling/slice';

/** Starts the booking of a suggested visit; who leaves it returns to `screenOnClose`. */
export function bookActionItem(item: RecommendedAppointment, screenOnClose: RouteName) {
  const pet = store
    .getState()
    .HOME_REDUCER.AllPetList.find(({ PatientGuid }) => PatientGuid === item.PatientId);
  store.dispatch(endReschedule());
  store.dispatch(setScreenOnClose(screenOnClose));
  store.dispatch(setPetItemInSchedule({ PetItem: pet ?? null }));
  store.dispatch(initResetPetDetails({ petVal: item.PatientId, petDetails: pet }));
  goTo('WhyAreYouComingIn', { apptType: reasonOf(item) });
}
