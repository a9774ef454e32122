import type { ReactNode } from 'react';
import { CopyText } from '@/components/core/CopyText';
import { Section } from '@/components/core/Section';
import { sectionTitleLook } from '@/components/core/SectionTitle';
import { Theme } from '@/foundation/theme/Theme';

interface VisitSectionProps {
  title: string;
  spokenTitle?: string;
  /** There is nothing of this kind. */
  isEmpty?: boolean;
  /** What a screen reader says then. */
  spokenNone?: string;
  testID: string;
  children?: ReactNode;
}

/** One kind of what a visit left behind: its title, and what there is. */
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
