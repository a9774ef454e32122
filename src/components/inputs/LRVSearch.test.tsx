import { fireEvent, render, screen } from '@testing-library/react-native';
import { LRVSearch } from './LRVSearch';

const resultData = [{ id: 7, name: 'Halbridge' }];
const isListed = () => screen.queryByTestId('search/0') !== null;
const type = (text: string) => fireEvent.changeText(screen.getByTestId('search'), text);

test.each([
  { searchType: 'default', atFirst: true, afterChoice: false, afterClearing: true },
  { searchType: 'get_nearest_hospitals', atFirst: false, afterChoice: false, afterClearing: false },
  { searchType: 'google_auto_complete', atFirst: false, afterChoice: true, afterClearing: false },
] as const)('$searchType lists its results when they are of use', (expected) => {
  const onSearch = jest.fn();
  const onSelect = jest.fn();
  render(
    <LRVSearch
      searchType={expected.searchType}
      {...{ resultData, onSearch, onSelect }}
      testID="search"
    />,
  );
  expect(isListed()).toBe(expected.atFirst);

  type('Hal');
  expect(onSearch).toHaveBeenLastCalledWith('Hal');
  fireEvent.press(screen.getByLabelText('Select Halbridge'));
  expect(onSelect).toHaveBeenCalledWith(resultData[0]);
  expect(screen.getByTestId('search').props.value).toBe('Halbridge');
  expect(isListed()).toBe(expected.afterChoice);

  fireEvent.press(screen.getByLabelText(/^Clear/));
  expect(onSearch).toHaveBeenLastCalledWith('');
  expect(isListed()).toBe(expected.afterClearing);
});
