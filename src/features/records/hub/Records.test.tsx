/*
 * Opens the records of a pet that is missing from the client's stored list, as a message can lead
 * to one, and checks what the page shows: the categories if the services know the pet as the
 * client's, otherwise a notice.
 */
import { screen } from '@testing-library/react-native';
import { choosePet } from '@/components/pets/choosePet';
import { endSession } from '@/store/app/endSession';
import { setAllPetList } from '@/store/home/slice';
import { openStack } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import { signIns } from '../../../../services/data/accounts';
import { petIds } from '../../../../services/data/pets';
import Records from './Records';

const { store, signIn } = withServices();

const rex = { PatientGuid: 'rex', Name: 'Rex' };

test.each([
  ['is newer than the client’s list', signIns.maya, [rex], 'Lab records'],
  ['is somebody else’s', signIns.olivia, [rex], 'We couldn’t find this pet.'],
  ['reaches a client without pets', signIns.noah, [], 'We couldn’t find this pet.'],
])('the records of a pet in a message that %s', async (_, client, known, expected) => {
  // Ends the session of the case before, so that each client starts afresh.
  endSession();
  await signIn(client);
  // Sets the list after sign-in and without Biscuit, so the pet chosen next cannot be found in it.
  store.dispatch(setAllPetList({ data: known }));
  choosePet(petIds.biscuit);
  await openStack('Records', { screens: { Records }, beyond: [] });
  expect(await screen.findByText(expected)).toBeVisible();
});
