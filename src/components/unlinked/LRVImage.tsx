import type { ComponentProps } from 'react';
import { ImageView } from '@/foundation/primitives';

type LRVImageProps = Pick<
  ComponentProps<typeof ImageView>,
  'accessibilityHint' | 'accessibilityLabel' | 'resizeMode' | 'source' | 'testID' | 'w'
>;

/** A picture as wide as its row unless told otherwise. */
export const LRVImage = ({ w = '100%', ...others }: LRVImageProps) => (
  <ImageView accessibilityRole="image" w={w} {...others} />
);
