import type { ComponentProps } from 'react';
import { TextView } from '@/foundation/primitives';
import { formatPhoneNumber } from '@/foundation/rules/phone';
import { Theme } from '@/foundation/theme/Theme';
import { openLink } from '@/platform/links';

interface PhoneLinkProps extends Omit<ComponentProps<typeof TextView>, 'children'> {
  /** As it is shown. */
  number: string;
}

/** A telephone number within a text, to be called with a tap. */
export const PhoneLink = ({ number, ...text }: PhoneLinkProps) => (
  <TextView
    size={15}
    font={Theme.fonts.PoppinsSemiBold}
    color={Theme.colors.text.newBlue}
    text-dl="underline"
    accessibilityRole="button"
    onPress={() => openLink(`tel:${formatPhoneNumber(number)}`)}
    {...text}
  >
    {number}
  </TextView>
);
