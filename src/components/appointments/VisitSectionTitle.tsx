import type { ComponentProps } from 'react';
import { CopyText } from '@/components/core/CopyText';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

/** Heads a part of the booked visit. */
export const VisitSectionTitle = ({
  testID = tID('appointment-details/title-lbl'),
  ...props
}: ComponentProps<typeof CopyText>) => (
  <CopyText
    size={15}
    font={Theme.fonts.PoppinsBold}
    color={Theme.colors.text.secondary}
    accessibilityRole="header"
    padding-b={8}
    testID={testID}
    {...props}
  />
);
