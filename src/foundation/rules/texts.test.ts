/*
 * Checks the text, phone, list and record filter helpers, mostly through tables of input and
 * expected result. The cases are independent of each other and share no state.
 */
import { getPaginatedItems, selectAndDeSelectItem } from './lists';
import {
  formatPhoneNumber,
  getDisplayPhoneNumber,
  getFormattedPhoneNumber,
  updatePreferredPhoneInClientInfo,
} from './phone';
import { getSelectedFiltersLength, isOnlySearchTypeFilterSelected } from './recordFilters';
import { convertToSentenceCase } from './texts';

// The three formats differ when digits are over: for eleven digits the first puts the extra one in
// the leading group, "1555", the others in the last, "50123".
test.each([
  ['(555) 555-0123', '555-555-0123', '(555) 5550123', '(555) 5550123'],
  ['5555550123', '555-555-0123', '555-555-0123', '(555) 555 0123'],
  ['15555550123', '1555-555-0123', '155-555-50123', '(155) 555 50123'],
  ['555-012-345', '555-012-345', '555012345', '555012345'],
  ['', '', undefined, undefined],
])('the number %s', (phone, written, formatted, shown) => {
  expect(formatPhoneNumber(phone)).toBe(written);
  expect(getFormattedPhoneNumber(phone)).toBe(formatted);
  expect(getDisplayPhoneNumber(phone)).toBe(shown);
});

// Code 2 gives an empty text because the work number is null; without a code the cell number is
// used.
test.each([
  [1, 'home'],
  [2, ''],
  [3, 'cell'],
  [undefined, 'cell'],
])('the preferred phone %s', (code, number) => {
  // Frozen, so the function has to return a new profile: writing to this one would throw.
  const profile = Object.freeze({
    ClientID: '1',
    HomePhoneNumber: 'home',
    WorkPhoneNumber: null,
    CellPhoneNumber: 'cell',
    PreferredPhone: code ? { PreferredPhoneCode: code } : null,
  });
  expect(updatePreferredPhoneInClientInfo(profile).PreferredPhoneNumber).toBe(number);
});

// Leading blanks stay, and accented letters are raised too.
test.each([
  ['HELLO. how ARE you? fine', 'Hello. How are you? Fine'],
  ['  élan vital', '  Élan vital'],
  [undefined, ''],
])('sentence case of %s', (text, expected) => expect(convertToSentenceCase(text)).toBe(expected));

// Taking out 3 removes both copies; a new item goes to the end.
test('an item is taken out of a list or added to it', () => {
  expect(selectAndDeSelectItem(3, [1, 3, 3])).toEqual([1]);
  expect(selectAndDeSelectItem(4, [1])).toEqual([1, 4]);
});

// Pages hold 100 items, so page 3 of 250 starts at 201 and has 50. Page 0 is read as page 1.
test('a list is cut into pages', () => {
  const items = Array.from({ length: 250 }, (_, index) => index + 1);
  const { data, total_pages } = getPaginatedItems(items, 3);
  expect([data[0], data.length, total_pages]).toEqual([201, 50, 3]);
  expect(getPaginatedItems(items, 0)).toMatchObject({ page: 1, data: items.slice(0, 100) });
});

// The expected length is the count of the first facet with chosen values: 2 for [0, 2, 5], not 7.
test.each([
  [[0, 2, 5], 2, false],
  [[3, 0, 0, 0], 3, true],
  [[3, 1, 0], 3, false],
  [[0, 0, 0], 0, false],
])('filters with %j chosen values', (counts, length, isOnlySearch) => {
  const facets = counts.map((count) => ({ selected: Array(count).fill({}) })) as never;
  expect(getSelectedFiltersLength(facets)).toBe(length);
  expect(isOnlySearchTypeFilterSelected(facets)).toBe(isOnlySearch);
});
