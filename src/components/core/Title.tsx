import type { ComponentProps } from 'react';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

/** For a headline that isn't a plain text, such as one to copy. */
export const titleLook = {
  size: 24,
  font: Theme.fonts.GTWalsheimBold,
  color: Theme.colors.text.orange,
  accessibilityRole: 'header',
} as const;

/** The headline of a page or a sheet. */
export const Title = (props: ComponentProps<typeof TextView>) => (
  <TextView {...titleLook} {...props} />
);
