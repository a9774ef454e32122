import type { ComponentProps } from 'react';
import { ImageView } from '@/foundation/primitives';

interface IconProps extends Omit<ComponentProps<typeof ImageView>, 'w' | 'h' | 'style'> {
  size: number;
}

/** An icon that is as large on a tablet as on a phone, like the touch target around it. */
export const Icon = ({ size, ...others }: IconProps) => (
  <ImageView
    accessibilityRole={others.accessibilityLabel ? 'image' : undefined}
    accessibilityIgnoresInvertColors
    resizeMode="contain"
    {...others}
    style={{ width: size, height: size, flexGrow: 0, flexShrink: 0 }}
  />
);
