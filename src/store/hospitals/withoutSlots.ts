import { withStatus } from './status';
import type { HospitalRecord } from './types';

/** A hospital as a search would find it: its free times are yet to be asked for. */
export const withoutSlots = (hospital: HospitalRecord): HospitalRecord => ({
  ...withStatus(hospital),
  NextAvailableDate: '',
  TimeSlotsForHospital: undefined,
  SortedSlots: undefined,
  isSlotLoading: false,
});
