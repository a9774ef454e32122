/*
 * Gives a visit's page its frame: a scrolling column with the title on top and the given parts
 * below it. It holds no state and knows nothing of the visit, so loading and loaded pages can
 * share it.
 */
import type { ReactNode } from 'react';
import { PageColumn } from '@/components/containers/PageColumn';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { CopyText } from '@/components/core/CopyText';
import { titleLook } from '@/components/core/Title';
import { Theme } from '@/foundation/theme/Theme';

interface VisitPageProps {
  /** Begins the ids of the page. */
  testID: string;
  /**
   * Drawn in the given order below the title, and scrolled together with it.
   */
  children: ReactNode;
}

/** The page of a past visit. */
export const VisitPage = ({ testID, children }: VisitPageProps) => (
  <SafeAreaContainerView flex={1} edges={[]} bg={Theme.colors.background.secondary}>
    <ScrollContainerView>
      <PageColumn>
        <CopyText {...titleLook} testID={`${testID}/main-title-lbl`}>
          Appointment details
        </CopyText>
        {children}
      </PageColumn>
    </ScrollContainerView>
  </SafeAreaContainerView>
);
