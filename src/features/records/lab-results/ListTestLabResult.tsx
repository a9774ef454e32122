import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { PageColumn } from '@/components/containers/PageColumn';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { Title } from '@/components/core/Title';
import { LRVPetProfileHeader } from '@/components/pets/LRVPetProfileHeader';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { Theme } from '@/foundation/theme/Theme';
import type { RouteParams } from '@/navigation';
import { LabDay } from './LabDay';

/** What the laboratory found on one day. */
export default function ListTestLabResult() {
  const { params } = useRoute<RouteProp<RouteParams, 'ListTestLabResult'>>();

  return (
    <SafeAreaContainerView flex={1} edges={['top']} bg={Theme.colors.background.secondary}>
      <LRVPetProfileHeader selectedRecordId={RecordCategoryId.LabRecords} />
      <ScrollContainerView automaticallyAdjustKeyboardInsets>
        <PageColumn style={styles.page}>
          <Title size={32}>Lab results</Title>
          <LabDay {...params?.listLabs} />
        </PageColumn>
      </ScrollContainerView>
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16 },
});
