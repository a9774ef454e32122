import { yearsOld } from '@/foundation/rules/ages';
import { formatDate } from '@/foundation/rules/dates';
import type { RootState } from '@/store';
import type { SelectedSlot } from '@/store/hospitals/types';

export type VisitPet = Pick<RootState['SCHEDULE_REDUCER'], 'PetItem' | 'ABOUT_PET'>;
type User = Pick<RootState['PERSIST_REDUCER'], 'IS_AUTHORIZED' | 'USER_INFO'>;

/** The pet that the visit is for: a client's, or the one that a guest told about. */
export function petFacts({ PetItem, ABOUT_PET }: VisitPet, { IS_AUTHORIZED, USER_INFO }: User) {
  const known = PetItem?.PetInformation;
  const told = ABOUT_PET.MORE;
  const [name, breed, gender, birthday] = IS_AUTHORIZED
    ? [PetItem?.Name, known?.Breed, known?.Gender, known?.Birthday]
    : [told.name, told.breed, told.gender, told.petBirthday];
  return {
    name,
    breed: breed ?? '',
    gender: gender ?? '',
    age: yearsOld(birthday),
    species: USER_INFO?.UserEmail && PetItem ? known?.Species : ABOUT_PET.SPECIES.Description,
  };
}

/** When the visit is, and with whom. */
export function slotFacts(slot: SelectedSlot, nextVet: string) {
  return {
    // The day of the booked time, whichever day was looked at since.
    day: formatDate(slot.AppointmentStartTimeUnix || undefined, 'longWeekdayAndDay'),
    time: slot.AppointmentDisplayTime.replace(':00', ''),
    vet: slot.DoctorDisplayName?.replace(/\.(?=\S)/g, '. ') || nextVet,
  };
}
