/*
 * Draws an error text and announces its words, taken from the label or else gathered from the
 * nested children.
 */
import { Children, isValidElement, type ComponentProps, type ReactNode } from 'react';
import { useAnnouncement } from '@/components/core/useAnnouncement';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

/** What is wrong, below a field. Screen readers say it when it appears. */
export function FieldError(props: ComponentProps<typeof TextView>) {
  useAnnouncement(props.accessibilityLabel ?? wordsOf(props.children));
  return <TextView size={14} color={Theme.colors.text.darkTxtRed} {...props} />;
}

/**
 * Walks into nested elements: a TextView with "Whoops! " followed by "Try again" gives "Whoops!
 * Try again". toArray leaves out null and booleans, so those aren't spoken.
 */
const wordsOf = (text: ReactNode): string =>
  Children.toArray(text)
    .map((part) =>
      isValidElement<{ children?: ReactNode }>(part) ? wordsOf(part.props.children) : String(part),
    )
    .join('');
