import { screen } from '@testing-library/react-native';
import { store } from '@/store';
import { setPetItem } from '@/store/home/slice';
import { openStack } from '@/testing/openStack';
import Records from './Records';

test.each([
  [{ PatientGuid: 'rex', Name: 'Rex' }, ['Lab records']],
  // Named by a message, but none of the client's.
  [undefined, ['We couldn’t find this pet.']],
])('the records of %j', async (PetItem, expected) => {
  store.dispatch(setPetItem({ PetItem }));
  await openStack('Records', { screens: { Records }, beyond: [] });
  const seen = ['Lab records', 'We couldn’t find this pet.'].filter((text) =>
    screen.queryByText(text),
  );
  expect(seen).toEqual(expected);
});
