import type { ComponentProps } from 'react';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

interface HighlightTextViewProps extends Omit<ComponentProps<typeof TextView>, 'children'> {
  text: string;
  /** Found in either case, and as it stands: "(" or "." is just a character. */
  query: string;
}

/** A text that shows in bold what was searched for. */
export const HighlightTextView = ({ text, query, ...style }: HighlightTextViewProps) => (
  <TextView {...style}>
    {splitByQuery(text, query).map((piece, index) =>
      index % 2 === 0 ? (
        piece
      ) : (
        // Anything more, a number of lines for one, would take the piece out of its line.
        <TextView key={index} size={style.size} color={style.color} font={Theme.fonts.PoppinsBold}>
          {piece}
        </TextView>
      ),
    )}
  </TextView>
);

/** Every second piece is one that was found. */
function splitByQuery(text: string, query: string) {
  if (!query) return [text];
  const literal = query.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  return text.split(new RegExp(`(${literal})`, 'i'));
}
