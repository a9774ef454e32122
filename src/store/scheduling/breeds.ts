import type { BreedRecord } from './types';

/** The breeds to choose from. The services know some without a name. */
export const readBreeds = (breeds: BreedRecord[]): BreedRecord[] =>
  breeds
    .filter(({ Name }) => Name)
    .map((breed) => ({ ...breed, name: breed.Name, id: breed.Identity }));
