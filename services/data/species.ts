/*
 * Holds the species and their breeds as flat records. The breeds are written down by species
 * number in `breedNames` and flattened into `breeds` once, when the module loads. A breed's
 * `SpeciesId` points to the `Identity` of its species, so the numbers in both tables must agree.
 */
import type { BreedRecord, SpeciesRecord } from '@/store/scheduling/types';
import { serverDate } from '../dates';

/**
 * Months count from 0 in `Date.UTC`, so 4 means May.
 */
const START = serverDate(Date.UTC(2005, 4, 27));

/**
 * The key and the shown name can differ, as in 'GuineaPig' and 'Guinea Pig', and 'EQUINE' is in
 * capitals, so compare keys exactly.
 */
export const species: SpeciesRecord[] = [
  kind(3, 'Canine', 'Dog'),
  kind(5, 'Feline', 'Cat'),
  kind(2, 'Avian', 'Bird'),
  kind(4, 'EQUINE', 'Equine'),
  kind(6, 'Ferret', 'Ferret'),
  kind(7, 'GuineaPig', 'Guinea Pig'),
  kind(8, 'Porcine', 'Pig'),
  kind(9, 'Rabbit', 'Rabbit'),
  kind(10, 'Reptile', 'Reptile'),
  kind(11, 'Rodent', 'Rodent'),
  kind(12, 'Spider', 'Spider'),
];

function kind(Identity: number, SpeciesKey: string, Description: string): SpeciesRecord {
  return {
    Identity,
    SpeciesKey,
    Name: Description,
    Description,
    StartDate: START,
    EndDate: null,
    IsActive: true,
  };
}

/**
 * Add new breeds at the end of their list: the position becomes part of the id, and an insertion
 * would renumber those after it.
 */
const breedNames: Record<number, string[]> = {
  3: [
    'Australian Shepherd',
    'Beagle',
    'Border Collie',
    'Boxer',
    'Bulldog',
    'Cavalier King Charles Spaniel',
    'Chihuahua',
    'Cocker Spaniel',
    'Dachshund',
    'French Bulldog',
    'German Shepherd',
    'Golden Retriever',
    'Great Dane',
    'Labrador Retriever',
    'Mixed Breed',
    'Nova Scotia Duck Tolling Retriever',
    'Poodle',
    'Pug',
    'Siberian Husky',
    'Yorkshire Terrier',
  ],
  5: [
    'Abyssinian',
    'Bengal',
    'British Shorthair',
    'Domestic Longhair',
    'Domestic Shorthair',
    'Maine Coon',
    'Norwegian Forest Cat',
    'Persian',
    'Ragdoll',
    'Siamese',
    'Sphynx',
  ],
  2: ['Budgerigar', 'Canary', 'Cockatiel', 'Cockatoo', 'Lovebird', 'Zebra Finch'],
  4: ['Appaloosa', 'Quarter Horse', 'Shetland Pony'],
  6: ['Ferret'],
  7: ['Abyssinian Guinea Pig', 'American Guinea Pig'],
  8: ['Miniature Pig'],
  9: ['Holland Lop', 'Lionhead', 'Netherland Dwarf'],
  10: ['Bearded Dragon', 'Corn Snake', 'Leopard Gecko', 'Tortoise'],
  11: ['Gerbil', 'Hamster', 'Mouse', 'Rat'],
  12: ['Tarantula'],
};

/**
 * The id is the species number times 100 plus the place: Beagle is 3 * 100 + 1 = 301. A species
 * has room for 100 breeds before its ids run into the next one's. `Object.entries` returns integer
 * keys as strings and in ascending order, hence the `Number` calls, and birds (2) come before dogs
 * (3) in the result.
 */
export const breeds: BreedRecord[] = Object.entries(breedNames).flatMap(([speciesId, names]) =>
  names.map((Name, place) => ({
    Identity: Number(speciesId) * 100 + place,
    Name,
    Description: Name,
    SpeciesId: Number(speciesId),
  })),
);
