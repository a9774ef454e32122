import { inView } from './inView';

const heights = Array<number>(1000).fill(100);

it.each([
  ['at its beginning', 300, { first: 0, end: 13, above: 0 }],
  ['in its middle', -50_050, { first: 492, end: 517, above: 49_200 }],
  ['at its end', -99_500, { first: 986, end: 1000, above: 98_600 }],
  ['far below the window', 5000, { first: 0, end: 0, above: 0 }],
  ['far above the window', -200_000, { first: 1000, end: 1000, above: 100_000 }],
])('draws what is near the window %s', (_, top, expected) => {
  expect(inView(heights, top, 800)).toEqual(expected);
});
