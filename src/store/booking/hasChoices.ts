import type { RootState } from '../slices';

/** Whether a time was chosen, or a note written, for the booking that is under way. */
export const hasChoices = ({ SCHEDULE_REDUCER: { SELECTED_SLOT, REASONS } }: RootState) =>
  SELECTED_SLOT.AppointmentStartTimeUnix > 0 || !!REASONS.SELECTED_REASON?.notes;
