import { Dimensions, PixelRatio, Platform } from 'react-native';
import { packageName } from '@/foundation/identity';

/** A screen that provides this theme is drawn for tablets too; see `StylingTheme`. */
export type StylingThemeName = 'TAB_IPAD';

/** The window at start. Style tables are computed once from it, so it never changes afterwards. */
export const { width: DeviceWidth, height: DeviceHeight } = Dimensions.get('window');

/** No phone's shorter side is this long, and every tablet's is. */
export const isTablet = Math.min(DeviceWidth, DeviceHeight) >= 600;

const tabletDesign = { width: 640, height: 1138 };
const phoneDesign = { width: 375, height: 667 };
const phoneTextDesign = { width: 390, height: 844 };

const isTabletDesign = (theme?: StylingThemeName) => theme === 'TAB_IPAD' && isTablet;

/** The design that lengths are drawn against. */
export const getBaseScreenSize = (theme?: StylingThemeName) =>
  isTabletDesign(theme) ? tabletDesign : phoneDesign;

/** The design that text sizes are drawn against. */
export const getBaseScreenSizeForFont = (theme?: StylingThemeName) =>
  isTabletDesign(theme) ? tabletDesign : phoneTextDesign;

/** The same share of the window as `length` has of the design, in whole pixels of the screen. */
const scale = (length: number, design: number, window: number) => {
  const percent = Number(((length * 100) / design).toFixed(2));
  return PixelRatio.roundToNearestPixel((window * percent) / 100);
};

/** Design pixels to layout units, by the window's width. A text such as "100%" stays as it is. */
export const pxToPercent = <T>(value: T, theme?: StylingThemeName) =>
  (typeof value === 'number'
    ? scale(value, getBaseScreenSize(theme).width, DeviceWidth)
    : value) as T extends number ? number : T;

/** Design pixels to layout units, by the window's height. A text such as "100%" stays as it is. */
export const pxToPercentHeight = <T>(value: T, theme?: StylingThemeName) =>
  (typeof value === 'number'
    ? scale(value, getBaseScreenSize(theme).height, DeviceHeight)
    : value) as T extends number ? number : T;

/** A text size for this window: never below 85 % of its design size, nor above 110 %. */
export function fontResize(size: number, theme?: StylingThemeName) {
  const ratio = DeviceWidth / getBaseScreenSizeForFont(theme).width;
  const held = Math.min(Math.max(ratio, 0.85), 1.1);
  return Math.round(PixelRatio.roundToNearestPixel(size * held));
}

/** How much larger a switch is drawn on wide windows. */
export function getSwitchScale(height?: number, width?: number) {
  const window = Dimensions.get('window');
  return (height ?? window.height) / (width ?? window.width) > 1.6 ? 1 : 2;
}

const idPrefix = `${packageName}:id/`;

/** The test id of a control, from its path such as "home/archived-btn". Harmless when applied twice. */
export function tID(path?: string) {
  if (!path) return '';
  const bare = path.startsWith(idPrefix) ? path.slice(idPrefix.length) : path;
  return Platform.OS === 'android' ? idPrefix + bare : bare;
}
