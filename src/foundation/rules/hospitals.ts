import type { UpcomingAppointment } from '@/store/appointments/types';
import type { PetItem } from '@/store/home/types';
import type { HospitalRecord } from '@/store/hospitals/types';
import { getFormattedPhoneNumber } from './phone';

/** The number of the pet's hospital, if that runs the in-house practice system: else of its home hospital. */
export function getMeridorHospitalPhoneNumber(pet: PetItem) {
  const { OwningHospital: owning, HomeHospital: home } = pet.PetInformation ?? {};
  const hospital = owning?.IsMeridorHospital ? owning : home;
  return getFormattedPhoneNumber(hospital?.PhoneNumber) ?? '';
}

/** Compares two hospitals by their ids; without an id they aren't the same. */
export const isSameHospital = (one: Id, other: Id) => !!one && one === other;

type Id = string | number | undefined;

/** "12 Elm Street, Portland, OR 97201". */
export function getHospitalAddress(appointment: Pick<UpcomingAppointment, 'Hospital'>) {
  const { StreetAddress1, City, State, Zip } = appointment.Hospital ?? {};
  const region = [State, Zip].filter(Boolean).join(' ');
  return [StreetAddress1, City, region].filter(Boolean).join(', ');
}

/** How far a hospital is from the phone; 0 while the phone's place is unknown, whatever the services say. */
export const getMilesAway = ({
  DistanceFromDeviceLocation: miles,
  FormattedDistance,
}: HospitalRecord) => miles && (FormattedDistance || miles);
