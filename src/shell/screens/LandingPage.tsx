import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { column } from '@/foundation/theme/column';
import { TAB_BAR_ROOM } from '@/foundation/theme/tabBarRoom';
import { Theme } from '@/foundation/theme/Theme';

/** The first page of the records and of the shop tab. */
export const LandingPage = ({ children }: PropsWithChildren) => (
  <SafeAreaContainerView flex={1} bg={Theme.colors.background.secondary}>
    <ScrollContainerView>
      <View style={styles.page}>{children}</View>
    </ScrollContainerView>
  </SafeAreaContainerView>
);

const styles = StyleSheet.create({
  page: { ...column, padding: 20, paddingBottom: TAB_BAR_ROOM, gap: 12 },
});
