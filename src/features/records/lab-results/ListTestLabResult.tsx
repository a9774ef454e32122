import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { PageColumn } from '@/components/containers/PageColumn';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { Title } from '@/components/core/Title';
import { AboutPet } from '@/components/pets/AboutPet';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import type { RouteParams } from '@/navigation';
import { LabDay } from './LabDay';

/** What the laboratory found on one day. */
export default function ListTestLabResult() {
  const { params } = useRoute<RouteProp<RouteParams, 'ListTestLabResult'>>();

  return (
    <AboutPet selectedRecordId={RecordCategoryId.LabRecords}>
      {() => (
        <ScrollContainerView automaticallyAdjustKeyboardInsets>
          <PageColumn style={styles.page}>
            <Title size={32}>Lab results</Title>
            <LabDay {...params?.listLabs} />
          </PageColumn>
        </ScrollContainerView>
      )}
    </AboutPet>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16 },
});
