/*
 * Checks which titles count as times and when ":00" is left out.
 */
import { splitTime } from './LRVPressable';

test.each([
  ['9:00 a.m.', ['9', 'a.m.']],
  ['1:30 p.m.', ['1:30', 'p.m.']],
  ['10:00PM', ['10', 'PM']],
  ['9 a.m.', ['9 a.m.']],
  ['Next', ['Next']],
])('the time "%s" is drawn as %j', (title, pieces) => {
  expect(splitTime(title)).toEqual(pieces);
});
