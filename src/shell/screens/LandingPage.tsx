import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { PageColumn } from '@/components/containers/PageColumn';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { Theme } from '@/foundation/theme/Theme';

/** The first page of the records and of the shop tab. */
export const LandingPage = ({ children }: PropsWithChildren) => (
  <SafeAreaContainerView flex={1} bg={Theme.colors.background.secondary}>
    <ScrollContainerView>
      <PageColumn style={styles.page}>{children}</PageColumn>
    </ScrollContainerView>
  </SafeAreaContainerView>
);

const styles = StyleSheet.create({
  page: { gap: 12 },
});
