import type { PrecheckinQuestion } from '@/store/appointments/checkinTypes';

/** Does a page hold the instructions for an anesthesia? Only the check-in for a surgery has such a page. */
export const areInstructions = (page?: PrecheckinQuestion<unknown>) =>
  page?.data?.datatype?.type === 'acknowledgement';
