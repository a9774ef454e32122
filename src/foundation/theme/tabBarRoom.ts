/** How high the tab bar is, with some air above it. */
export const TAB_BAR_ROOM = 100;
