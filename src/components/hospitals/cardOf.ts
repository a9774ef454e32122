import { getHospitalAddress } from '@/foundation/rules/hospitals';
import type { HospitalRecord } from '@/store/hospitals/types';

/** What a hospital's card shows of it. */
export const cardOf = (hospital: HospitalRecord) => ({
  hospitalId: hospital.HospitalId,
  hospitalType: hospital.HospitalType,
  locationName: hospital.HospitalName,
  locationAddress: getHospitalAddress({ Hospital: hospital }),
  phoneNumber: hospital.PhoneNumber,
  mapURL: hospital.GoogleMapUrl,
  distance: hospital.Distance,
});
