import type { ComponentProps } from 'react';
import { ImageView } from '@/foundation/primitives';

/** A picture that screen readers pass over. */
export const DecorativeImageView = (props: ComponentProps<typeof ImageView>) => (
  <ImageView {...props} accessible={false} aria-hidden />
);
