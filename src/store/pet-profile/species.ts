import type { SpeciesRecord } from '../scheduling/types';

/** Species that aren't named here come last. */
const order = [
  'Dog',
  'Cat',
  'Bird',
  'Equine',
  'Ferret',
  'Guinea Pig',
  'Pig',
  'Rabbit',
  'Reptile',
  'Rodent',
  'Spider',
];

const equine: SpeciesRecord = {
  Identity: 4,
  SpeciesKey: 'EQUINE',
  Name: 'Equine',
  Description: 'Equine',
  StartDate: '/Date(1117782000000)/',
  EndDate: null,
  IsActive: true,
};

/** The species as the add-pet form lists them. The services may leave the horse out, or a name. */
export function orderSpecies(species: SpeciesRecord[]): SpeciesRecord[] {
  const hasEquine = species.some(({ SpeciesKey }) => SpeciesKey === equine.SpeciesKey);
  return [...species, ...(hasEquine ? [] : [equine])]
    .filter(({ Description }) => Description)
    .sort((one, other) => placeOf(one) - placeOf(other));
}

function placeOf({ Description }: SpeciesRecord) {
  const place = order.indexOf(Description);
  return place === -1 ? order.length : place;
}
