/** What stands around the screen of a top tab. */
export { ScreenBoundary as TopTabScene } from './ScreenBoundary';
