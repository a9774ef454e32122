/*
 * Shows a short text with a phone link, then whatever the parent passes in. A deceased pet gets a
 * title of condolence and the wording about corrections, any other the wording about reactivation.
 */
import type { ReactNode } from 'react';
import { PhoneLink } from '@/components/core/PhoneLink';
import { Section } from '@/components/core/Section';
import { TextView } from '@/foundation/primitives';
import { recordConstants } from '@/foundation/tables/texts/recordConstants';
import { Theme } from '@/foundation/theme/Theme';

const { SUPPORT_NUMBER } = recordConstants;

interface InactiveNoticeProps {
  isDeceased?: boolean;
  /** Stands below the text. */
  children: ReactNode;
}

/** Tells the owner of a pet that the hospitals no longer expect whom to ask about it. */
export const InactiveNotice = ({ isDeceased, children }: InactiveNoticeProps) => (
  <Section title={isDeceased ? 'Our condolences' : undefined}>
    <TextView size={15} color={Theme.colors.text.secondary}>
      {`${isDeceased ? correct : reactivate} `}
      <PhoneLink number={SUPPORT_NUMBER} dialsDigits accessibilityHint={SUPPORT_NUMBER} />.
    </TextView>
    {children}
  </Section>
);

/**
 * Must stand above the two texts that use it, as they are put together when the module loads. It
 * ends in "at" because the phone number follows directly.
 */
const call =
  'please contact your last visited hospital to update their record or call customer service at';
const correct = `If any of the information on this page is incorrect, ${call}`;
const reactivate = `To reactivate your pet and restore full access to their profile, ${call}`;
