/**
 * Gives iOS its own layout values, which Metro picks there over `platformLayout.ts`; the tab bar's
 * edge ignores the inset.
 */
export const getVerticalHeight = () => 7;
export const getTimelineCardHeight = () => 138;
export const getHorizontalPadding = () => 1;
export const getBoxHeight = () => 45;
export const getFontWeight = () => 600;
export const getMarginTop = () => 0;
export const getMarginBottom = () => 5;
export const getTabBarEdge = () => 20;
export const getKeyBoardType = () => 'ascii-capable' as const;
