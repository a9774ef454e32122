import { withServices } from '@/testing/withServices';
import { initSetBreedsAndSpecies, initSetReasonsForVisit, initSetVisitTypes } from '.';
import { schedule } from '../state';

const { store, switchTo, until } = withServices();

it('loads dogs and cats with all breeds', async () => {
  store.dispatch(initSetBreedsAndSpecies());
  const { SPECIES, BREEDS } = await until((state) => {
    const held = schedule(state);
    return held.BREEDS.length > 0 && held;
  });
  expect(SPECIES.map(({ Identity }) => Identity).sort()).toEqual([3, 5]);
  expect(BREEDS[0]).toMatchObject({ id: BREEDS[0].Identity, name: BREEDS[0].Name });
});
