/**
 * A press takes the focus from a field, whose text then counts as entered. What closes a sheet must
 * not do that, for the sheet is to forget the text.
 */
export const keepFocus = { onMouseDown: (event: Event) => event.preventDefault() };
