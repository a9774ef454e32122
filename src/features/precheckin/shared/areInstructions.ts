import type { PrecheckinQuestion } from '@/store/appointments/checkinTypes';

/** Whether a page is what the owner has to know before an anesthesia. Only a surgery has one. */
export const areInstructions = (page?: PrecheckinQuestion<unknown>) =>
  page?.data?.datatype?.type === 'acknowledgement';
