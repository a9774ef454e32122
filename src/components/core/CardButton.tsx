import type { ComponentProps } from 'react';
import { LRVButton } from './LRVButton';

/** A button as a coloured card with a large icon at its end. */
export const CardButton = (props: ComponentProps<typeof LRVButton>) => (
  <LRVButton height={48} iconPosition="right" iconSize="mediumLarge" paddingRight={7} {...props} />
);
