import type { ComponentProps } from 'react';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

/** What is asked about the pet. */
export const QuestionTitle = (props: ComponentProps<typeof TextView>) => (
  <TextView
    size={15}
    font={Theme.fonts.PoppinsSemiBold}
    color={Theme.colors.text.secondary}
    padding-b={6}
    {...props}
  />
);
