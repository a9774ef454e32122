import { readDate } from '@/foundation/rules/dates';
import type { PetItem } from './types';

/** A pet of the services' list as the app keeps it. Pickers read it like a species, hence some names. */
export function toPetItem(pet: PetItem, webRoot: string): PetItem {
  const { Name, ProfileImageUrl, PetInformation, StatusCode } = pet;
  return {
    ...pet,
    ProfileImageUrl: ProfileImageUrl && withRoot(ProfileImageUrl, webRoot),
    Description: Name,
    SpeciesKey: PetInformation?.Species ?? '',
    Birthday: PetInformation?.Birthday ?? '',
    // Empty for a pet that has never been seen.
    LastVisit: readDate(PetInformation?.LastVisit) ? PetInformation?.LastVisit : '',
    HidePet: PetInformation?.HidePet,
    DeceasedPet: PetInformation?.DeceasedPet,
    Identity: null,
    IsActive: StatusCode === 0,
  };
}

function withRoot(address: string, webRoot: string) {
  return /^https?:\/\//.test(address) ? address : webRoot + address;
}
