import { Theme } from '@/foundation/theme/Theme';
import type { DoctorSlots, HospitalRecord } from '@/store/hospitals/types';
import { getAppoinmentSlotStatus } from '../slots';

interface Place {
  hospital: Pick<HospitalRecord, 'IsNextSlotAvailable'>;
}

const { background } = Theme.colors;

const isBookable = (doctors: DoctorSlots[], { hospital }: Place) =>
  hospital.IsNextSlotAvailable === true || getAppoinmentSlotStatus(doctors).length > 0;

/** The colour of a hospital's card: white while the hospital has free times. */
export const getBackgroundColor = (doctors: DoctorSlots[], place: Place) =>
  isBookable(doctors, place) ? background.secondary : background.primary;

/** The colour of the shadow below a hospital's card. */
export const getShadowColor = (doctors: DoctorSlots[], place: Place) =>
  isBookable(doctors, place) ? background.lighterGray : background.hospitalShadowGray;
