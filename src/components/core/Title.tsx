import type { ComponentProps } from 'react';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

/** The headline of a page or a sheet. */
export const Title = (props: ComponentProps<typeof TextView>) => (
  <TextView
    size={24}
    font={Theme.fonts.GTWalsheimBold}
    color={Theme.colors.text.orange}
    accessibilityRole="header"
    {...props}
  />
);
