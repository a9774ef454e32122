/*
 * Lays out a scrolling page with a menu and the social footer under it, and sets the greeting as
 * the header's title. The screen that uses it brings the rows and decides what a press does; this
 * page only passes the pressed row on.
 */
import { StyleSheet } from 'react-native';
import { PageColumn } from '@/components/containers/PageColumn';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { LRVMenuListView } from '@/components/menu/LRVMenuListView';
import type { MenuRow } from '@/foundation/tables/accountMenus';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { SocialFooter } from '../shared/SocialFooter';
import { useGreeting } from './useGreeting';

interface MenuPageProps {
  rows: readonly MenuRow[];
  /**
   * Gets the whole row, as the handler needs both its link and its analytics tag.
   */
  onOpen: (row: MenuRow) => void;
  testID: string;
}

/** A menu below a greeting. */
export function MenuPage({ rows, onOpen, testID }: MenuPageProps) {
  useGreeting();
  return (
    <ScrollContainerView style={styles.screen}>
      <PageColumn style={styles.page}>
        <LRVMenuListView data={rows} onClick={onOpen} testId={tID(testID)} />
        <SocialFooter />
      </PageColumn>
    </ScrollContainerView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Theme.colors.background.secondary },
  page: { gap: 0, paddingTop: 0 },
});
