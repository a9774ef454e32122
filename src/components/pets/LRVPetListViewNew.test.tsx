/*
 * Checks the rows through the texts they draw and through the keys that presses hand back. The
 * first test renders plain pets and then, in the same tree, pets with plans.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { LRVPetListViewNew } from './LRVPetListViewNew';

const pet = {
  PatientGuid: 'a1',
  Name: 'Mochi',
  PetInformation: { Breed: 'Siamese', Gender: 'Spayed Female', Birthday: '03/05/2001' },
};
const texts = () => screen.UNSAFE_getAllByType('Text' as never).map((text) => text.props.children);

test('describes a pet, or its plan and whether that runs', () => {
  const plans = [
    { ...pet, PatientGuid: 'b2', IsVWP: true, PlanName: 'Lorvane Access' },
    { ...pet, PatientGuid: 'c3', IsVWP: true, PatientSchedulerService: { IsOnHold: true } },
    { ...pet, PatientGuid: 'd4' },
  ];
  render(<LRVPetListViewNew data={[pet]} />);
  expect(texts()).toEqual(expect.arrayContaining(['Mochi', 'Siamese', 'Female • ']));
  screen.rerender(<LRVPetListViewNew data={plans} isplanName />);
  // The whole list is compared, so an extra text would fail. The second pet has no `PlanName` and
  // shows only its state; the third is without `IsVWP` and shows only its name.
  expect(texts()).toEqual(['Mochi', 'Lorvane Access Plan™', 'Active', 'Mochi', 'On hold', 'Mochi']);
});

test('a press hands back the key; a record without one takes none', () => {
  const onClick = jest.fn();
  render(<LRVPetListViewNew data={[pet, { Name: 'Stray' }]} onClick={onClick} />);
  fireEvent.press(screen.getByText('Mochi'));
  fireEvent.press(screen.getByText('Stray'));
  expect(onClick.mock.calls).toEqual([['a1']]);
});
