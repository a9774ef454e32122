import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { column } from '@/foundation/theme/column';
import { TAB_BAR_ROOM } from '@/foundation/theme/tabBarRoom';
import { Theme } from '@/foundation/theme/Theme';

interface ListPageProps {
  testID?: string;
  listTestID?: string;
  children: ReactNode;
}

/** The page of a list of visits. */
export const ListPage = ({ testID, listTestID, children }: ListPageProps) => (
  <View testID={testID} style={styles.page}>
    <ScrollContainerView testID={listTestID}>
      <View style={styles.content}>{children}</View>
    </ScrollContainerView>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.colors.background.secondary },
  content: { ...column, paddingTop: 12, paddingHorizontal: 20, paddingBottom: TAB_BAR_ROOM },
});
