import { PET_TYPE, type PetType } from '@/foundation/tables/petTypes';
import type { PetItem } from '@/store/home/types';
import type { GuestPet } from '@/store/scheduling/types';
import type { RootState } from '@/store/slices';

/** Exotic, or a dog or cat with ("VWP") or without ("NWP") a wellness plan. */
export function getPetType(pet: Pick<PetItem, 'SpeciesKey' | 'IsVWP'>): PetType {
  if (pet.SpeciesKey !== 'Canine' && pet.SpeciesKey !== 'Feline') return PET_TYPE.EXOTIC;
  return pet.IsVWP ? PET_TYPE.VWP : PET_TYPE.NWP;
}

/** Can the pet's visits be booked in the app? Those of dogs and cats can. */
export const isBookable = (pet: PetItem) => !pet.DeceasedPet && getPetType(pet) !== PET_TYPE.EXOTIC;

/** The kind of pet for which free times are asked: a pet that never came and has no plan is new. */
export function getPetTypeForPostApointments(
  pet: Pick<PetItem, 'SpeciesKey' | 'IsVWP' | 'LastVisit'> | null | undefined,
  isSignedIn: boolean,
): PetType {
  if (!isSignedIn || !pet) return PET_TYPE.NEW;
  const kind = getPetType(pet);
  return kind === PET_TYPE.VWP || pet.LastVisit ? kind : PET_TYPE.NEW;
}

/** "Female (S)", "Male (N)" or the gender as it was answered. */
export function getGender(addPet: { TELL_US_ABOUT_PET: { MORE: Partial<GuestPet> } }) {
  const { gender = '', isSpayed } = addPet.TELL_US_ABOUT_PET.MORE;
  const marks: Record<string, string> = { Female: ' (S)', Male: ' (N)' };
  return isSpayed === 'Yes' ? gender + (marks[gender] ?? '') : gender;
}

export function getGenderCode({
  gender,
  isSpayed,
}: Partial<Pick<GuestPet, 'gender' | 'isSpayed'>>) {
  if (gender === 'Male') return isSpayed === 'Yes' ? 'MN' : 'M';
  if (gender === 'Female') return isSpayed === 'Yes' ? 'FS' : 'F';
  return 'UN';
}

/** The species that a booking names. */
export function getSpeciesIdValue(
  persist: Pick<RootState['PERSIST_REDUCER'], 'IS_AUTHORIZED'>,
  schedule: Pick<RootState['SCHEDULE_REDUCER'], 'ABOUT_PET' | 'PetItem' | 'MOVED_APPOINTMENT'>,
  getSpeciesId: (speciesKey: string | null | undefined) => number | undefined,
) {
  if (!persist.IS_AUTHORIZED) return schedule.ABOUT_PET.SPECIES.Identity;
  const moved = schedule.MOVED_APPOINTMENT.PatientSpeciesId;
  return moved || getSpeciesId(schedule.PetItem?.SpeciesKey);
}
