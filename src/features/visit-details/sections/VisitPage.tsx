import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { CopyText } from '@/components/core/CopyText';
import { titleLook } from '@/components/core/Title';
import { column } from '@/foundation/theme/column';
import { Theme } from '@/foundation/theme/Theme';

interface VisitPageProps {
  /** Free room below the last line. */
  lowerEdge: number;
  /** Begins the ids of the page. */
  testID: string;
  children: ReactNode;
}

/** The page of a past visit. */
export const VisitPage = ({ lowerEdge, testID, children }: VisitPageProps) => (
  <SafeAreaContainerView flex={1} edges={[]} bg={Theme.colors.background.secondary}>
    <ScrollContainerView>
      <View style={[styles.page, { paddingBottom: lowerEdge }]}>
        <CopyText {...titleLook} testID={`${testID}/main-title-lbl`}>
          Appointment details
        </CopyText>
        {children}
      </View>
    </ScrollContainerView>
  </SafeAreaContainerView>
);

const styles = StyleSheet.create({
  page: { ...column, gap: 20, padding: 20 },
});
