/*
 * Renders the primitives and compares the style that reaches the native element with what the
 * scaling functions give for the same numbers. The expected values are computed, not written out,
 * so the tests hold for any window size.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { fontResize, pxToPercent, pxToPercentHeight } from '@/foundation/theme/scaling';
import { ContainerView, ImageView, ShadowContainerView, TextView, TouchableView } from '.';

/**
 * Flattening is needed because a caller's own `style` makes the component pass a list of two
 * styles.
 */
const styleOf = (element: React.ReactElement) => {
  render(element);
  return StyleSheet.flatten(screen.root.props.style);
};

test('lengths grow with the window, upright ones by its height', () => {
  expect(styleOf(<ContainerView w={200} h={100} padding-v={50} />)).toEqual({
    width: pxToPercent(200),
    height: pxToPercent(100),
    paddingTop: pxToPercentHeight(50),
    paddingBottom: pxToPercentHeight(50),
  });
  // A percentage comes through the width rule unchanged, and `height-sr` replaces the height that
  // `h` had set.
  expect(styleOf(<ContainerView w="100%" h={100} height-sr />)).toEqual({
    width: '100%',
    height: pxToPercentHeight(100),
  });
});

test("a side's own value wins over the pair's, unless it is 0", () => {
  // `margin-t` is written before the pair here, yet wins: the order of the rules counts, not that
  // of the properties.
  const margins = (top: number) => styleOf(<ContainerView margin-t={top} margin-v={10} />);
  expect(margins(5)).toEqual({
    marginTop: pxToPercentHeight(5),
    marginBottom: pxToPercentHeight(10),
  });
  // 0 counts as not given, so its rule is skipped and the pair's 10 stays.
  expect(margins(0).marginTop).toBe(pxToPercentHeight(10));
});

test("values that differ only in kind, and a caller's own style, are kept apart", () => {
  expect(styleOf(<ContainerView flex={1} bg="red" style={{ flex: 2 }} />)).toEqual({
    flex: 2,
    backgroundColor: 'red',
  });
  // The same values as in the first render, so the stored style is used again; it must still hold
  // 1, not the caller's 2.
  expect(styleOf(<ContainerView flex={1} bg="red" />).flex).toBe(1);
  // An opacity of 0 is likewise dropped and leaves no trace in the style.
  expect(styleOf(<ShadowContainerView opacity={0} shadow-offset="0px 3px" />)).toEqual({
    shadowOffset: { width: 0, height: 3 },
  });
});

test("a text is drawn in the app's own face and size", () => {
  expect(styleOf(<TextView>Hello</TextView>)).toEqual({
    width: 'auto',
    textAlign: 'left',
    fontFamily: 'Poppins-Regular',
    fontSize: fontResize(12),
    color: '#65686B',
  });
  // This is a property and not a style, so it is checked on the element.
  expect(screen.getByText('Hello').props.allowFontScaling).toBe(false);
});

test('a picture is announced unless told otherwise; a disabled touchable lets taps through', () => {
  render(<ImageView source={1} />);
  expect(screen.root.props.accessible).toBe(true);
  // A property from the caller replaces the default of the same name, even when it is false.
  render(<ImageView source={1} accessible={false} />);
  expect(screen.root.props.accessible).toBe(false);
  expect(styleOf(<TouchableView disabled />).pointerEvents).toBe('none');
});
