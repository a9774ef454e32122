import { useFocusEffect, useRoute, type RouteProp } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PageColumn } from '@/components/containers/PageColumn';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { LRVUserProfileView } from '@/components/menu/LRVUserProfileView';
import { usePetPages } from '@/components/menu/usePetPages';
import { AboutPet } from '@/components/pets/AboutPet';
import { usePetTab } from '@/components/pets/usePetTab';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { findRecordCategory, type RecordCategoryId } from '@/foundation/tables/recordCategories';
import { tID } from '@/foundation/theme/scaling';
import type { RouteParams } from '@/navigation';
import { useAppDispatch } from '@/store';
import { initFilterAction } from '@/store/records/requests';
import { HubCategory } from './HubCategory';

/** The way to the open pet's records, and those of the category that the route names. */
export default function Records() {
  usePetTab({ id: tID('Records') });
  useFocusEffect(useCallback(() => void fireAnalyticEvent('Pet_RecordCenter'), []));
  const { sections, openPage } = usePetPages();
  const id = useCategory();

  if (id) return <HubCategory id={id} />;
  return (
    <AboutPet>
      {() => (
        <ScrollContainerView>
          <PageColumn style={styles.menu}>
            <LRVUserProfileView
              data={sections.filter(({ header }) => header === 'Records')}
              onClick={openPage}
              testId={tID('Records')}
            />
          </PageColumn>
        </ScrollContainerView>
      )}
    </AboutPet>
  );
}

/**
 * The category that the route has named last, with its filter cleared. Once the client filters it, the
 * route names none.
 */
function useCategory() {
  const dispatch = useAppDispatch();
  const { params } = useRoute<RouteProp<RouteParams, 'Records'>>();
  const referer = params?.referer;
  const [id, setId] = useState<RecordCategoryId>();

  useFocusEffect(
    useCallback(() => {
      const category = findRecordCategory(referer);
      if (!category) return;
      fireAnalyticEvent(category.recordViewAnalyticsTag);
      dispatch(initFilterAction({ action: 'clear', id: category.id }));
      setId(category.id);
    }, [dispatch, referer]),
  );
  return id;
}

// The menu's rows have an edge of their own.
const styles = StyleSheet.create({ menu: { padding: 0 } });
