/*
 * Checks that pressing a pet on a plan opens the payments of that pet and not of another one in
 * the list.
 */
import { navigationRef } from '@/navigation';
import { store } from '@/store';
import { setPetList } from '@/store/home/slice';
import { openStack, press } from '@/testing/openStack';
import YourPetsSettings from './YourPetsSettings';

test('each pet on a plan leads to its own payments', async () => {
  // The name doubles as the id, so the petId of the route tells which pet was opened.
  const pets = ['Rex', 'Bella'].map((Name) => ({ Name, PatientGuid: Name, IsVWP: true }));
  store.dispatch(setPetList({ data: pets }));
  await openStack('YourPetsSettings', {
    screens: { YourPetsSettings },
    beyond: ['PaymentDetails'],
  });
  await press('Bella. Active');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'PaymentDetails',
    params: { petId: 'Bella' },
  });
});
