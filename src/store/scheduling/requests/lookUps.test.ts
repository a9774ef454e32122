import { withServices } from '@/testing/withServices';
import { schedule } from '../state';
import { initSetBreedsAndSpecies, initSetReasonsForVisit, initSetVisitTypes } from '.';

const { store, switchTo, until } = withServices();

const held = () => schedule(store.getState());

it('offers guests dogs and cats, with all breeds', async () => {
  store.dispatch(initSetBreedsAndSpecies());
  await until((state) => schedule(state).BREEDS.length);
  const { SPECIES, BREEDS } = held();
  expect(SPECIES.map(({ Identity }) => Identity).sort()).toEqual([3, 5]);
  expect(BREEDS[0]).toMatchObject({ id: BREEDS[0].Identity, name: BREEDS[0].Name });
});

it.each([
  ['guests by key', false, [1, 2]],
  ['clients as they come', true, [2, 1]],
])('lists visit types for %s', async (_, isUserLoggedIn, order) => {
  await switchTo('next', { path: 'GetSchedulerVisitTypes', body: [{ Key: 2 }, { Key: 1 }] });
  store.dispatch(initSetVisitTypes({ isUserLoggedIn }));
  await until((state) => schedule(state).VISIT_TYPES[0]?.Key === order[0]);
  expect(held().VISIT_TYPES.map(({ Key }) => Key)).toEqual(order);
});

it('picks the reasons of the visit type that the screen knows', async () => {
  const VISIT_TYPE = { ...held().VISIT_TYPE, AppointmentTypeId: 4 };
  store.dispatch(initSetReasonsForVisit({ SCHEDULE_REDUCER: { VISIT_TYPE } }));
  await until((state) => schedule(state).REASONS.FILTERED_REASONS_LIST.length);
  const { FILTERED_REASONS_LIST, REASONS_LIST } = held().REASONS;
  expect(REASONS_LIST.length).toBeGreaterThan(FILTERED_REASONS_LIST.length);
  expect(FILTERED_REASONS_LIST.at(-1)).toMatchObject({
    ApptTypeId: 4,
    Text: 'Other traumatic injury',
  });
});
