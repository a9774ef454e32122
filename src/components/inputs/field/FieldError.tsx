import type { ComponentProps } from 'react';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

/** What is wrong, below a field. Screen readers say it when it appears. */
export const FieldError = (props: ComponentProps<typeof TextView>) => (
  <TextView
    size={14}
    color={Theme.colors.text.darkTxtRed}
    accessibilityLiveRegion="polite"
    {...props}
  />
);
