import type { ComponentProps } from 'react';
import { LRVButton } from '@/components/core/LRVButton';

/** What can be done with a visit, with an icon at the button's end. */
export const VisitButton = (props: ComponentProps<typeof LRVButton>) => (
  <LRVButton height={48} iconPosition="right" iconSize="medium" paddingRight={12} {...props} />
);
