import type { Box } from './layout';
import { isList, isText, textOf } from './phone/views';

/** Texts that have no place to show, and controls that no scrolling brings into the window. */
export function findUnseen(box: Box, window = box, holder = box): string[] {
  const { view, children } = box;
  const { accessible, accessibilityLabel, display, onClick, testID } = view.props;
  if (display === 'none') return [];

  const isControl = accessible === true && !!onClick;
  const fault =
    (isText(view) && textOf(view).trim() && !isHeld(holder, box) && 'has no height') ||
    (isControl && !isWithin(window, box) && "can't be scrolled to");
  return [
    ...(fault ? [`"${textOf(view) || String(accessibilityLabel ?? testID)}" ${fault}.`] : []),
    ...children.flatMap((child) => findUnseen(child, isList(view) ? child : window, box)),
  ];
}

/** Is at least a third of the text within its holder? How many lines it takes is only a guess. */
function isHeld(holder: Box, { top, height }: Box) {
  const end = Math.min(top + height, holder.top + holder.height);
  return end - Math.max(top, holder.top) > height / 3;
}

/** Is the middle of the control, where it is pressed, within the window? */
function isWithin(window: Box, { left, top, width, height }: Box) {
  const x = left + width / 2 - window.left;
  const y = top + height / 2 - window.top;
  return x >= 0 && x <= window.width && y >= 0 && y <= window.height;
}
