/** The module as it is when the app starts in such a window. */
function startIn(width: number, height: number) {
  let scaling!: typeof import('./scaling');
  // `scaling.ts` reads the window once, while it loads, so each size needs a fresh copy, loaded
  // after the spy is set.
  jest.isolateModules(() => {
    const { Dimensions } = jest.requireActual('react-native');
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 2, fontScale: 1 });
    scaling = jest.requireActual('./scaling');
  });
  return scaling;
}

// At scale 2 lengths round to half units. For the largest tablet the width is held at 640 × 1.3 =
// 832, of which 15.63 % is 130; its text is held at 15 × 1.1 = 16.5, rounded to 17.
test.each([
  ['a small phone', 320, 640, { length: 85.5, upright: 96, text: 13 }],
  ['a phone', 390, 844, { length: 104, upright: 126.5, text: 15 }],
  ['a tablet', 820, 1180, { length: 128, upright: 103.5, text: 17 }],
  ['the same on its side', 1180, 820, { length: 128, upright: 103.5, text: 17 }],
  ['the largest tablet', 1024, 1366, { length: 130, upright: 120, text: 17 }],
])('%s draws everything in one size', (_, width, height, sizes) => {
  const { pxToPercent, pxToPercentHeight, fontResize } = startIn(width, height);
  expect({
    length: pxToPercent(100),
    upright: pxToPercentHeight(100),
    text: fontResize(15),
  }).toEqual(sizes);
});
