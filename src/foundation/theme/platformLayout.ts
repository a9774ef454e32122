// Small differences between the platforms' text metrics, in design pixels where not said otherwise.

/** Vertical padding of a drop-down's placeholder. */
export const getVerticalHeight = () => 9;
/** Height of a card of the pet's timeline. */
export const getTimelineCardHeight = () => 155;
/** Right padding of the small filled button's title. */
export const getHorizontalPadding = () => 2;
/** Height of a row of the list of states. */
export const getBoxHeight = () => 53;
/** Weight of a text that stands out a little. */
export const getFontWeight = () => 400;
/** Space above a text that stands beside an icon. */
export const getMarginTop = () => 3;
/** Space below the block that chooses a location. */
export const getMarginBottom = () => 15;
/** How far the tab bar stands above the window's edge: clear of the buttons that Android has there. */
export const getTabBarEdge = (inset: number) => inset + 10;
/**
 * For a field that leaves out characters: letters only, no suggestions. An Android keyboard that is still
 * at a word writes it a second time when the field changes it.
 */
export const getKeyBoardType = () => 'visible-password' as const;
