import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState, type ReactNode } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';
import { PageColumn } from '@/components/containers/PageColumn';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { Title } from '@/components/core/Title';
import { AboutPet } from '@/components/pets/AboutPet';
import { recordCategories, RecordCategoryId } from '@/foundation/tables/recordCategories';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { FilterButton } from './FilterButton';
import { useFreshRecords, useMissingRecords, useReloadRecords } from './useRecordList';

interface CategoryPageProps {
  id: RecordCategoryId;
  children: ReactNode;
  /** Lets the user pull the page down to load the records again; called when he does. */
  onRefresh?: () => void;
}

/**
 * The page of one record category of the open pet:
 *
 *     <CategoryPage id={id}>
 *       <DownloadAll id={id} />
 *       <RecordYears id={id} renderYear={(year) => <ListLabResults {...year} testID="" />} />
 *     </CategoryPage>
 */
export const CategoryPage = (props: CategoryPageProps) => (
  <AboutPet selectedRecordId={props.id}>{() => <Category {...props} />}</AboutPet>
);

function Category({ id, children, onRefresh }: CategoryPageProps) {
  const { headerTitle } = recordCategories[id];
  const reload = useReloadRecords();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const spokenTitle = headerTitle.replace('\n', ' ');

  useMissingRecords(id);
  useFreshRecords();
  // Ends the spinner when the client comes back: a request for a pet that was left is never answered.
  useFocusEffect(useCallback(() => setIsRefreshing(false), []));

  const refresh = () => {
    setIsRefreshing(true);
    onRefresh?.();
    reload(() => setIsRefreshing(false));
  };

  return (
    <ScrollContainerView
      refreshControl={
        onRefresh && (
          <RefreshControl
            refreshing={isRefreshing}
            onRefresh={refresh}
            tintColor={Theme.colors.background.orange}
            colors={[Theme.colors.background.orange]}
          />
        )
      }
    >
      <PageColumn>
        <View style={styles.titleRow}>
          <View accessible accessibilityLabel={`${spokenTitle} screen`} style={styles.title}>
            <Title size={32} testID={tID('message-txt')}>
              {headerTitle}
            </Title>
          </View>
          {id !== RecordCategoryId.BoarderAndGroomer && (
            <FilterButton id={id} title={spokenTitle} />
          )}
        </View>
        {children}
      </PageColumn>
    </ScrollContainerView>
  );
}

const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
});
