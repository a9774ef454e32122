/** Ends a page, so that its last line can be scrolled out from under the tab bar. */
export const TAB_BAR_ROOM = 110;
