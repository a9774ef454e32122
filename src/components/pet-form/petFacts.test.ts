/*
 * Checks the rules for a pet's facts and the two filters that run while an owner types. The schema
 * is tested by changing single facts of a valid pet, the filters by comparing text before and
 * after.
 */
import type { ValidationError } from 'yup';
import { filterColor, filterWeight, petFactsSchema } from './petFacts';

/**
 * Has to pass the schema as it stands, so that a message can only come from the fact a test
 * changes.
 */
const bella = {
  petName: 'Bella (2nd) O’Hara; "Bee"',
  petBirthday: '03/07/2019',
  petWeight: '12.5',
  gender: 'Female',
  isSpayed: 'Unsure',
  petColor: 'Black and tan',
};

/**
 * Gives undefined when the facts pass. A fact set to undefined replaces Bella's own, which is how
 * a missing colour is tested.
 */
function messageFor(facts: Partial<typeof bella>) {
  try {
    petFactsSchema.validateSync({ ...bella, ...facts });
  } catch (error) {
    return (error as ValidationError).message;
  }
}

test.each([
  [{}, undefined],
  [{ petName: '007' }, undefined],
  [{ petName: ' ' }, 'Please enter a valid pet name.'],
  [{ petName: 'x'.repeat(31) }, 'Please enter a valid pet name.'],
  [{ petWeight: '12.' }, 'The field weight must be a number'],
  [{ petColor: undefined }, 'This field is required.'],
])('%j gives %s', (facts, message) => expect(messageFor(facts)).toBe(message));

test('names hold none of the characters that the tips list', () => {
  // Each is added to "Bella" alone; those accepted would be left in the filtered list and named by
  // the failure.
  const characters = [...'/\\+&#^_:=|?,{}~@$%*[]<>!'];
  expect(characters.filter((each) => !messageFor({ petName: `Bella${each}` }))).toEqual([]);
});

// Characters that don't belong are dropped, so "12a" leaves "12". A text that still isn't a weight
// falls back: "4,." becomes "4..", which has two points, and "4." stays.
test.each([
  ['12.5', '12.', '12.5'],
  ['12a', '12', '12'],
  ['4,5', '4,', '4.5'],
  ['4,.', '4.', '4.'],
  ['12.5.', '12.5', '12.5'],
  ['.', '', ''],
  ['123456', '12345', '12345'],
  ['', '1', ''],
])('typing a weight: "%s" after "%s" leaves "%s"', (typed, before, left) =>
  expect(filterWeight(typed, before)).toBe(left),
);

test('a colour is made of letters and blanks', () =>
  expect(filterColor(' black-2 & tan ')).toBe('black  tan '));
