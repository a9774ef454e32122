import type { ReactNode } from 'react';
import { CopyText } from '@/components/core/CopyText';
import { Section } from '@/components/core/Section';
import { sectionTitleLook } from '@/components/core/SectionTitle';
import { Theme } from '@/foundation/theme/Theme';

interface VisitSectionProps {
  title: string;
  spokenTitle?: string;
  /** The visit has left nothing of this kind. */
  isEmpty?: boolean;
  /** What a screen reader says of an empty section. */
  spokenNone?: string;
  testID: string;
  children?: ReactNode;
}

/** A titled part of a visit's page, such as its vaccines or its documents. */
export const VisitSection = ({
  title,
  spokenTitle,
  isEmpty,
  spokenNone = `${title}. None available.`,
  testID,
  children,
}: VisitSectionProps) => (
  <Section testID={`${testID}-sub1`}>
    <CopyText
      {...sectionTitleLook}
      accessibilityLabel={spokenTitle}
      testID={`${testID}-header_title`}
    >
      {title}
    </CopyText>
    {isEmpty ? (
      <CopyText
        size={14}
        color={Theme.colors.text.darkGray}
        accessibilityLabel={spokenNone}
        testID={`${testID}-header_title_sub`}
      >
        None available
      </CopyText>
    ) : (
      children
    )}
  </Section>
);
