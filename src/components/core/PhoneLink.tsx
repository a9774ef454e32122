import type { ComponentProps } from 'react';
import { TextView } from '@/foundation/primitives';
import { formatPhoneNumber, trimPhoneNumber } from '@/foundation/rules/phone';
import { Theme } from '@/foundation/theme/Theme';
import { openLink } from '@/platform/links';

interface PhoneLinkProps extends Omit<ComponentProps<typeof TextView>, 'children' | 'onPress'> {
  /** The number as it is shown. */
  number: string;
  /** Hands the digits alone to the phone. */
  dialsDigits?: boolean;
  /** Told of the tap, before the number is dialled. */
  onPress?: () => void;
}

/** A telephone number within a text, to be called with a tap. */
export const PhoneLink = ({ number, dialsDigits, onPress, ...text }: PhoneLinkProps) => (
  <TextView
    size={15}
    font={Theme.fonts.PoppinsSemiBold}
    color={Theme.colors.text.newBlue}
    text-dl="underline"
    accessibilityRole="button"
    onPress={() => {
      onPress?.();
      openLink(`tel:${dialsDigits ? trimPhoneNumber(number) : formatPhoneNumber(number)}`);
    }}
    {...text}
  >
    {number}
  </TextView>
);
