import type { SpeciesRecord } from '../scheduling/types';
import { orderSpecies } from './species';

const species = (Description: string, SpeciesKey = Description): SpeciesRecord => ({
  Identity: 0,
  SpeciesKey,
  Name: Description,
  Description,
});

test.each([
  {
    what: 'adds the horse, puts unknown species last and leaves out one without a name',
    reply: [
      species('Cat'),
      species('Spider'),
      species('', 'NEW'),
      species('Dog'),
      species('Axolotl'),
    ],
    keys: ['Dog', 'Cat', 'EQUINE', 'Spider', 'Axolotl'],
  },
  {
    what: 'keeps a horse that the services know, and the order of equals',
    reply: [species('Equine', 'EQUINE'), species('Bird', 'PARROT'), species('Bird', 'FINCH')],
    keys: ['PARROT', 'FINCH', 'EQUINE'],
  },
])('$what', ({ reply, keys }) => {
  expect(orderSpecies(reply).map(({ SpeciesKey }) => SpeciesKey)).toEqual(keys);
});
