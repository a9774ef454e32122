import { Dimensions, PixelRatio, Platform } from 'react-native';
import { packageName } from '@/foundation/identity';

const { width, height } = Dimensions.get('window');
const [shorter, longer] = [width, height].sort((a, b) => a - b);

/** No phone's shorter side is this long, and every tablet's is. */
export const isTablet = shorter >= 600;

/**
 * One size for everything drawn, worked out once: at most 1.3 times the design's, for texts 1.1 times.
 * A larger window, or a tablet on its side, gives more room, not larger things.
 *
 * On a screen: write the design's lengths, in short properties or through `pxToPercent`; what is to
 * fill the page is "100%" wide with a `maxWidth`, and a page scrolls. A tablet turns at any time:
 * what depends on the window takes `useWindowDimensions`.
 */
const design = isTablet
  ? { width: 640, height: 1138, textWidth: 640 }
  : { width: 375, height: 667, textWidth: 390 };
const upright = { width: Math.min(shorter, design.width * 1.3), height: longer };

/** The same share of the window as `length` has of the design, in whole pixels of the screen. */
const scale = (length: number, side: 'width' | 'height') => {
  const percent = Number(((length * 100) / design[side]).toFixed(2));
  return PixelRatio.roundToNearestPixel((upright[side] * percent) / 100);
};

/** Design pixels to layout units, by the window's width. A text such as "100%" stays as it is. */
export const pxToPercent = <T>(value: T) =>
  (typeof value === 'number' ? scale(value, 'width') : value) as T extends number ? number : T;

/** Design pixels to layout units, by the window's height. A text such as "100%" stays as it is. */
export const pxToPercentHeight = <T>(value: T) =>
  (typeof value === 'number' ? scale(value, 'height') : value) as T extends number ? number : T;

/** A text size for this window: never below 85 % of its design size, nor above 110 %. */
export function fontResize(size: number) {
  const held = Math.min(Math.max(shorter / design.textWidth, 0.85), 1.1);
  return Math.round(PixelRatio.roundToNearestPixel(size * held));
}

const idPrefix = `${packageName}:id/`;

/** The test id of a control, from its path such as "home/archived-btn". Harmless when applied twice. */
export function tID(path?: string) {
  if (!path) return '';
  const bare = path.startsWith(idPrefix) ? path.slice(idPrefix.length) : path;
  return Platform.OS === 'android' ? idPrefix + bare : bare;
}

/** The same, as test scripts call it. */
export const getTestID = tID;

/** How many times as large a switch is in a window: twice in one about as wide as a tablet's. */
export function getSwitchScale(windowHeight?: number, windowWidth?: number) {
  const { height, width } = Dimensions.get('window');
  return (windowHeight ?? height) / (windowWidth ?? width) > 1.6 ? 1 : 2;
}
