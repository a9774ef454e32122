/*
 * Puts the hospital into the store before navigating, so the page finds it selected from its first
 * render; the route carries the record too.
 */
import { goTo } from '@/navigation';
import { store } from '@/store';
import type { HospitalRecord } from '@/store/hospitals/types';
import { setSelectedHospitals } from '@/store/scheduling/slice';

/** Opens a hospital's page, which leads back. */
export function openHospital(hospital: HospitalRecord, { referer = '', navigateTo = 'back' } = {}) {
  store.dispatch(setSelectedHospitals(hospital));
  goTo('HospitalDetails', { hospital, referer, navigateTo });
}
