import { isField, textOf, type View } from './phone/views';

/**
 * Finds controls without a name for a screen reader, and those that it never comes to because they lie in
 * an `accessible` box, which it reads as one.
 */
export function findUnheard(view: View, isRead = false): string[] {
  const { accessible, accessibilityLabel, onClick, testID } = view.props;
  const isControl = isField(view) || (accessible === true && !!onClick && view.kind === 'RCTView');
  const name = isControl && (accessibilityLabel || textOf(view).trim());
  const fault = isControl && (isRead ? 'is out of reach' : !name && 'has no name');
  return [
    ...(fault ? [`For a screen reader "${String(name || testID)}" ${fault}.`] : []),
    ...view.children.flatMap((child) => findUnheard(child, isRead || accessible === true)),
  ];
}
