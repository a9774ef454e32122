import { StyleSheet, View } from 'react-native';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { LRVMenuListView } from '@/components/menu/LRVMenuListView';
import type { MenuRow } from '@/foundation/tables/accountMenus';
import { column } from '@/foundation/theme/column';
import { tID } from '@/foundation/theme/scaling';
import { TAB_BAR_ROOM } from '@/foundation/theme/tabBarRoom';
import { Theme } from '@/foundation/theme/Theme';
import { SocialFooter } from '../shared/SocialFooter';
import { useGreeting } from './useGreeting';

interface MenuPageProps {
  rows: readonly MenuRow[];
  onOpen: (row: MenuRow) => void;
  testID: string;
}

/** A menu below a greeting. */
export function MenuPage({ rows, onOpen, testID }: MenuPageProps) {
  useGreeting();
  return (
    <ScrollContainerView style={styles.screen}>
      <View style={styles.page}>
        <LRVMenuListView data={rows} onClick={onOpen} testId={tID(testID)} />
        <SocialFooter />
      </View>
    </ScrollContainerView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Theme.colors.background.secondary },
  page: { ...column, paddingHorizontal: 20, paddingBottom: TAB_BAR_ROOM },
});
