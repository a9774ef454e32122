/*
 * Makes the pets, tied to their owners by `clientId` and to their visits by the ids in `petIds`.
 * `pet` expands a short set of facts into a full record with defaults, and `createPets` spreads
 * further fields, such as a plan or a status, over the result where a pet needs them. Birthdays,
 * weights and plan dates are distances from the current day, worked out when `createPets` runs, so
 * a pet's age stays the same whenever that happens.
 */
import type { CareTalkOrder, PetInformation, PetItem } from '@/store/home/types';
import { addDays, addMonths, type WallClock, write } from '../dates';
import { clientIds, newcomer } from './accounts';

export interface Pet extends PetItem {
  /**
   * The owner's full id. `AppointmentClientID` holds just its last four characters, so use this
   * one to match a client.
   */
  clientId: string;
  PetInformation: PetInformation;
  /** Oldest first. */
  weights: { date: WallClock; pounds: number }[];
  /** 1 to 9, or 0 while nobody has looked. */
  bodyScore: number;
}

/**
 * The input of `pet`. Fields that are missing here, such as `StatusCode` or `Orders`, can't be
 * passed in and have to be spread over the returned record.
 */
interface PetFacts {
  id: string;
  clientId: string;
  name: string;
  /** "Canine", "Feline", "Avian" and so on. */
  species: string;
  breed: string;
  gender: string;
  color: string;
  /** "MM/DD/YYYY". */
  birthday: string;
  /** Without one, the app shows a picture of the species. */
  picture?: string;
  weights?: Pet['weights'];
  bodyScore?: number;
  /**
   * Laid over the finished `PetInformation`, so it can replace any default there, as `HidePet:
   * true` does for Juniper.
   */
  information?: Partial<PetInformation>;
}

/**
 * `pet` cuts the last four characters for the appointment id, so Biscuit becomes `P-4e01`. A new
 * id has to differ from the others in those four, not just somewhere.
 */
export const petIds = {
  biscuit: 'a7d0c3b1-52e4-4c8e-8f10-3b9a6c2d4e01',
  mochi: 'a7d0c3b1-52e4-4c8e-8f10-3b9a6c2d4e02',
  juniper: 'a7d0c3b1-52e4-4c8e-8f10-3b9a6c2d4e03',
  oliver: 'a7d0c3b1-52e4-4c8e-8f10-3b9a6c2d4e04',
  kiwi: 'a7d0c3b1-52e4-4c8e-8f10-3b9a6c2d4e05',
  pepper: 'a7d0c3b1-52e4-4c8e-8f10-3b9a6c2d4e06',
  waffles: 'a7d0c3b1-52e4-4c8e-8f10-3b9a6c2d4e07',
};

/**
 * Shorthand for the owner of the first five pets; the last two name their own.
 */
const clientId = clientIds.maya;
/**
 * Takes months, not years: `born(42)` is a pet of three and a half years.
 */
const born = (monthsAgo: number) => write(addMonths(-monthsAgo), 'MM/DD/YYYY');

/**
 * Where extra fields are needed, the result of `pet` is spread first and they follow. The other
 * way round, defaults such as `IsVWP: false` would overwrite them.
 */
export const createPets = (): Pet[] => [
  {
    ...pet({
      id: petIds.biscuit,
      clientId,
      name: 'Biscuit',
      species: 'Canine',
      breed: 'Golden Retriever',
      gender: 'Neutered Male',
      color: 'Golden',
      birthday: birthdayThisWeek(5),
      picture: 'images/pets/biscuit.png',
      weights: weights([420, 66], [310, 67.5], [190, 68], [16, 67.2]),
      bodyScore: 5,
      information: { MicrochipTag1: '985112004567890', LorvaneNationalPetId: 'LNP-204417' },
    }),
    IsVWP: true,
    PlanName: 'Silverpaw Select',
    PlanImageUrl: 'images/plans/silverpaw.svg',
    PatientSchedulerService: {
      VWPExpirationDate: write(addDays(120), 'MM/DD/YYYY'),
      IsAutoRenewal: true,
      IsOnHold: false,
      Services: [
        {
          ServiceID: 1,
          LastProvidedDate: write(addDays(-190), 'MM/DD/YYYY'),
          NextAvailableDate: write(addDays(-8), 'MM/DD/YYYY'),
        },
      ],
    },
    Orders: [
      chatPlan('family', -20, ['Biscuit', 'Mochi'], 69),
      chatPlan('single', -5, ['Mochi'], 29),
    ],
  },
  {
    ...pet({
      id: petIds.mochi,
      clientId,
      name: 'Mochi',
      species: 'Feline',
      breed: 'Domestic Shorthair',
      gender: 'Spayed Female',
      color: 'Orange tabby',
      birthday: born(42),
      picture: 'images/pets/mochi.png',
      weights: weights([385, 9.8], [210, 10.9], [40, 11.6]),
      bodyScore: 7,
      information: { MedicalAllergies: true, MicrochipTag1: '985112004561234' },
    }),
    IsCareTalkAvailable: true,
  },
  pet({
    id: petIds.juniper,
    clientId,
    name: 'Juniper',
    species: 'Canine',
    breed: 'Beagle',
    gender: 'Spayed Female',
    color: 'Tricolor',
    birthday: born(125),
    picture: 'images/pets/juniper.png',
    weights: weights([500, 24]),
    bodyScore: 5,
    information: { HidePet: true },
  }),
  {
    ...pet({
      id: petIds.oliver,
      clientId,
      name: 'Oliver',
      species: 'Feline',
      breed: 'Maine Coon',
      gender: 'Neutered Male',
      color: 'Black',
      birthday: born(200),
      picture: 'images/pets/oliver.png',
      weights: weights([760, 14.2]),
      bodyScore: 3,
      information: { DeceasedPet: true },
    }),
    StatusCode: 3,
  },
  pet({
    id: petIds.kiwi,
    clientId,
    name: 'Kiwi',
    species: 'Avian',
    breed: 'Budgerigar',
    gender: 'Unsure',
    color: 'Green',
    birthday: born(19),
    picture: 'images/pets/kiwi.png',
  }),
  pet({
    id: petIds.pepper,
    clientId: clientIds.ella,
    name: newcomer.petName,
    species: 'Canine',
    breed: 'Pug',
    gender: 'Female',
    color: 'Black',
    birthday: born(8),
  }),
  pet({
    id: petIds.waffles,
    clientId: clientIds.olivia,
    name: 'Waffles',
    species: 'Canine',
    breed: 'Welsh Corgi',
    gender: 'Neutered Male',
    color: 'Red',
    birthday: born(54),
  }),
];

/**
 * A species without an entry keeps its own key as its description, through the `??` in `pet`.
 */
const speciesNames: Record<string, string> = { Canine: 'Dog', Feline: 'Cat', Avian: 'Bird' };

/**
 * The parameters `weights` and `clientId` hide the helper and the constant of the same names
 * within this function. Without readings or a score, a pet gets an empty list and 0.
 */
export function pet({
  id,
  clientId,
  name,
  species,
  weights = [],
  bodyScore = 0,
  information,
  ...facts
}: PetFacts): Pet {
  // One object serves as both `OwningHospital` and `HomeHospital` of this pet, so changing one in
  // place changes the other. Another call of `pet` makes its own.
  const hospital = { HospitalId: 1201, IsMeridorHospital: true, PhoneNumber: '9165551201' };
  return {
    clientId,
    weights,
    bodyScore,
    PatientGuid: id,
    Name: name,
    ProfileImageUrl: facts.picture ?? genericPicture(species),
    StatusCode: 0,
    IsVWP: false,
    IsLorvaneAccessPlan: false,
    IsCareTalkAvailable: false,
    PlanName: '',
    PlanImageUrl: '',
    AppointmentPatientID: `P-${id.slice(-4)}`,
    AppointmentClientID: `C-${clientId.slice(-4)}`,
    PatientSchedulerService: null,
    PetInformation: {
      Species: species,
      SpeciesDescription: speciesNames[species] ?? species,
      Breed: facts.breed,
      Gender: facts.gender,
      Birthday: facts.birthday,
      LastVisit: '',
      HidePet: false,
      DeceasedPet: false,
      Color: facts.color,
      MedicalAllergies: false,
      VaccineAllergies: false,
      MicrochipTag1: '',
      MicrochipTag2: '',
      LorvaneNationalPetId: '',
      OwningHospital: hospital,
      HomeHospital: hospital,
      ...information,
    },
  };
}

export function genericPicture(species: string) {
  // The match is exact, including capitals: 'Feline' gives cat.png, while 'Avian' or any unknown
  // key falls back to exotic.png.
  const kind = { Canine: 'dog', Feline: 'cat' }[species] ?? 'exotic';
  return `images/Generic-pets/${kind}.png`;
}

/** A birthday in three days; today instead when that would be next year, which the app does not announce. */
function birthdayThisWeek(age: number) {
  const soon = addDays(3);
  // Compares the years, the first four characters. On December 30 three days ahead is already next
  // year, so today is used; on December 28 it is December 31, which stays.
  const day = soon.slice(0, 4) === addDays(0).slice(0, 4) ? soon : addDays(0);
  // Goes back whole years from the chosen day, for age 5 by 60 months, so the pet turns exactly
  // that age on it.
  return write(addMonths(-12 * age, day), 'MM/DD/YYYY');
}

/**
 * Keeps the order given and does not sort, so readings must be listed with the largest number of
 * days first to satisfy `Pet.weights`.
 */
const weights = (...readings: [daysAgo: number, pounds: number][]) =>
  readings.map(([daysAgo, pounds]) => ({ date: addDays(-daysAgo), pounds }));

/**
 * A plan runs for 30 days from `start`, which counts from today: -20 ends in 10 days and -5 in 25,
 * so both of Biscuit's orders are still running.
 */
function chatPlan(
  CareTalkType: string,
  start: number,
  names: string[],
  Price: number,
): CareTalkOrder {
  return {
    CareTalkType,
    StartDate: write(addDays(start), 'MMMM DD, YYYY'),
    EndDate: write(addDays(start + 30), 'MMMM DD, YYYY'),
    Patients: names.map((PatientName) => ({ PatientName })),
    Price,
  };
}
