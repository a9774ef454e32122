import { choosePet } from '@/components/pets/choosePet';
import { beginBooking } from '@/components/wizard/beginBooking';
import { reasonOf } from '@/foundation/rules/actionItems';
import type { RouteName } from '@/navigation';
import type { RecommendedAppointment } from '@/store/home/types';

/** Starts the booking of a suggested visit; who leaves it returns to `screenOnClose`. */
export function bookActionItem(item: RecommendedAppointment, screenOnClose: RouteName) {
  const petId = item.PatientId;
  choosePet(petId);
  beginBooking({ petId, apptType: reasonOf(item), returnTo: screenOnClose });
}
