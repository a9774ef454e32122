import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageColumn } from '@/components/containers/PageColumn';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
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
      <PageColumn style={styles.content}>{children}</PageColumn>
    </ScrollContainerView>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.colors.background.secondary },
  content: { gap: 0, paddingTop: 12 },
});
