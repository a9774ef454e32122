/*
 * Mounts the list with hand-made records and checks what a user would see or set off: the key that
 * a press hands back, the picture on a tile and the line about the last visit. Each test renders
 * its own list, so none depends on another.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { getBreedImgSrc } from '@/foundation/rules/petPictures';
import { LRVPetListView } from './LRVPetListView';

const cat = {
  PatientGuid: 'a1',
  Name: 'Mochi',
  Description: 'Mochi',
  ProfileImageUrl: 'https://pets.test/my cat.png',
  PetInformation: { SpeciesDescription: 'Cat' },
};

test('draws a tile for each pet or species, which hands back its key', () => {
  const onClick = jest.fn();
  const species = { Identity: 7, Name: 'GuineaPig', Description: 'Guinea Pig' };
  render(
    <LRVPetListView data={[cat, species, { Name: 'Stray' }]} onClick={onClick} testID="list" />,
  );
  ['Mochi', 'Guinea Pig', 'Stray'].forEach((name) => fireEvent.press(screen.getByText(name)));
  // The key is a string even for the numeric `Identity` 7. The last record has neither a guid nor
  // an `Identity`, and 'N' comes back for it.
  expect(onClick.mock.calls).toEqual([['a1'], ['7'], ['N']]);
  expect(screen.getByTestId('list/pet1/profile-img').props.source).toBe(
    getBreedImgSrc('guinea pig'),
  );
});

test('draws the species when the photo cannot be loaded, until there is another photo', () => {
  const picture = () => screen.getByTestId('/pet0/profile-img');
  render(<LRVPetListView data={[cat]} />);
  expect(picture().props.source).toEqual({ uri: 'https://pets.test/my%20cat.png' });
  fireEvent(picture(), 'error');
  expect(picture().props.source).toBe(getBreedImgSrc('cat'));
  // The guid, and with it the React key, stays 'a1', so the same tile is updated, not mounted
  // anew. It has to forget the failed photo by itself.
  screen.rerender(<LRVPetListView data={[{ ...cat, ProfileImageUrl: 'new.png' }]} />);
  expect(picture().props.source).toEqual({ uri: 'new.png' });
});

test('offers the past visits only of a pet that has been seen', () => {
  const showVisits = jest.fn();
  const seen = { ...cat, PatientGuid: 'b2', Name: 'Kiwi', LastVisit: '03/5/2023' };
  render(<LRVPetListView data={[cat, seen]} rightIcon="clock" rightIconPress={showVisits} />);
  fireEvent.press(screen.getByLabelText('Mochi Visit History'));
  fireEvent.press(screen.getByLabelText('Kiwi Visit History'));
  // Both controls are pressed, but Mochi has no `LastVisit`, so only Kiwi's key may arrive.
  expect(showVisits.mock.calls).toEqual([['b2']]);
});

test.each([
  [{ ...cat, LastVisit: '03/5/2023' }, 'Last seen Mar 5, 2023'],
  [{ ...cat, LastVisit: '' }, 'No visit data on record'],
  [{ Identity: 9, Description: 'Pocket Pets' }, 'mice, gerbils, hamsters…'],
])('a tile without a photo tells when the pet was seen: %#', (record, line) => {
  render(<LRVPetListView data={[record]} type="records" />);
  expect(screen.getByText(line)).toBeVisible();
});
