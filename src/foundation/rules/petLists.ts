import type { PetItem } from '@/store/home/types';
import { daysBetween, readDate } from './dates';

const nameOf = (pet: PetItem) => (pet.Name ?? '').toLowerCase();
const compare = (one: string | number, other: string | number) =>
  one < other ? -1 : one > other ? 1 : 0;

const isAlive = (pet: PetItem) => !pet.DeceasedPet;
const isShown = (pet: PetItem) => !pet.HidePet;
const isDogOrCat = (pet: PetItem) => pet.SpeciesKey === 'Canine' || pet.SpeciesKey === 'Feline';

/** The pets by name; equal names keep their order. */
export function sortByName(pets: PetItem[]) {
  return [...pets].sort((one, other) => compare(nameOf(one), nameOf(other)));
}

/**
 * The pets with a birthday wish first (today's, the coming week's, the past week's), then the others by
 * name. With the flag, hidden pets are left out.
 */
export function sortByBirthDay(pets: PetItem[], withoutHidden: boolean): PetItem[] {
  const marked = pets.filter((pet) => isShown(pet) || !withoutHidden).map(withBirthdayWish);
  const wished = marked.filter((pet) => pet.eligibleBirthdayWish);
  const others = marked.filter((pet) => !pet.eligibleBirthdayWish);
  wished.sort(
    (one, other) =>
      compare(one.order, other.order) ||
      compare(Number(one.BirthDate), Number(other.BirthDate)) ||
      compare(one.nameForSort, other.nameForSort),
  );
  return [...wished, ...sortByName(others)];
}

/** Only birthdays of this and of last year count: one early in January is not announced in December. */
function withBirthdayWish(pet: PetItem) {
  const today = new Date();
  const birthday = readDate(pet.Birthday);
  const anniversaries = birthday
    ? [today.getFullYear(), today.getFullYear() - 1]
        .filter((year) => year > birthday.getFullYear())
        .map((year) => new Date(year, birthday.getMonth(), birthday.getDate()))
    : [];
  const near = anniversaries.find((date) => Math.abs(daysBetween(today, date)) <= 7);
  const days = near && isAlive(pet) ? daysBetween(today, near) : undefined;
  return {
    ...pet,
    nameForSort: nameOf(pet).replace(' ', ''),
    BirthDate: near ?? anniversaries[0],
    eligibleBirthdayWish: days !== undefined,
    order: days === undefined ? 0 : days === 0 ? 1 : days > 0 ? 2 : 3,
  };
}

/** Pets with ("VWP") or without ("NWP") a wellness plan: the living, or the archived ones. */
export function getPetListByType(
  pets: PetItem[] | null | undefined,
  kind: 'VWP' | 'NWP' | 'ARCHIVED_VWP' | 'ARCHIVED_NWP' | (string & {}),
): PetItem[] {
  const list = Array.isArray(pets) ? pets : [];
  switch (kind) {
    case 'VWP':
      return list.filter((pet) => isAlive(pet) && pet.IsVWP);
    case 'NWP':
      return list.filter((pet) => isAlive(pet) && !pet.IsVWP);
    case 'ARCHIVED_VWP':
      return list.filter((pet) => !isShown(pet) && pet.IsVWP);
    case 'ARCHIVED_NWP':
      return list.filter((pet) => !isShown(pet) && !pet.IsVWP);
    default:
      return [];
  }
}

export function getAllDogsAndCatsWithArchived(pets: PetItem[]) {
  return pets.filter((pet) => isAlive(pet) && isDogOrCat(pet));
}

export function getAllDogsAndCats(pets: PetItem[]) {
  return getAllDogsAndCatsWithArchived(pets).filter(isShown);
}

export function getVwpPetList(pets: PetItem[]) {
  return getPetListByType(pets, 'VWP');
}

export function isAnyPetHasVWPPlan(pets: PetItem[]) {
  return getVwpPetList(pets).length > 0;
}

/** Deceased pets count too. */
export function isNwpPetsExist(pets: PetItem[]) {
  return pets.some((pet) => !pet.IsVWP);
}

export function isAnyNWPPetHasCareTalkNowPlan(pets: PetItem[]) {
  return pets.some((pet) => isAlive(pet) && Boolean(pet.IsCareTalkAvailable));
}

/** The pets of hospitals that run the in-house practice system. */
export function getPetsOfMeridorHospital(pets: PetItem[]) {
  return pets.filter((pet) => {
    const { OwningHospital: owning, HomeHospital: home } = pet.PetInformation ?? {};
    const isMeridor = owning?.IsMeridorHospital || home?.IsMeridorHospital;
    return isAlive(pet) && isShown(pet) && isMeridor;
  });
}
