import { getUserSpeficConstants } from '@/foundation/rules/userConstants';
import type { RootState } from '../slices';
import type { MakeAppointmentRequest } from './types';

/** Whether the pet in the wizard may have its visit already: the answer is awaited, or was lost. */
export function mayBeBooked({ OPEN_CHANGES, SCHEDULE_REDUCER, PERSIST_REDUCER }: RootState) {
  const { petName } = getUserSpeficConstants(SCHEDULE_REDUCER, PERSIST_REDUCER);
  return OPEN_CHANGES.tries.some(({ request }) => {
    const sent = request.data as Partial<MakeAppointmentRequest> | undefined;
    return sent?.Appointments?.some(({ PatientName }) => PatientName === petName);
  });
}
