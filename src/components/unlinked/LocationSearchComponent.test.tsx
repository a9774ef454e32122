/*
 * Checks that a hospital given in both roles gets one row, and that pressing it reports the record
 * and fills the field.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { LocationSearchComponent } from './LocationSearchComponent';

test('offers a hospital once that is both preferred and visited last', () => {
  // The last visited one is a copy of this, so the two match by content and not by identity.
  const hospital = { HospitalId: 1, HospitalName: 'Midtown', State: 'CA' };
  const onSelect = jest.fn();
  render(
    <LocationSearchComponent
      PreferredHospital={hospital}
      LastVistedHospital={{ ...hospital }}
      onTextChange={() => undefined}
      onSelect={onSelect}
      testID="place"
    />,
  );
  // `getByText` throws on more than one match, so this line proves that the hospital is shown
  // once.
  fireEvent.press(screen.getByText('Midtown, CA'));
  expect(onSelect).toHaveBeenCalledWith(hospital);
  expect(screen.getByTestId('place').props.value).toBe('Midtown, CA');
});
