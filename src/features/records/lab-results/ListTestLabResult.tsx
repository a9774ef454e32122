import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { useLowerEdge } from '@/components/containers/useLowerEdge';
import { Title } from '@/components/core/Title';
import { LRVPetProfileHeader } from '@/components/pets/LRVPetProfileHeader';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { column } from '@/foundation/theme/column';
import { Theme } from '@/foundation/theme/Theme';
import type { RouteParams } from '@/navigation';
import { LabDay } from './LabDay';

/** What the laboratory found on one day. */
export default function ListTestLabResult() {
  const { params } = useRoute<RouteProp<RouteParams, 'ListTestLabResult'>>();
  const paddingBottom = useLowerEdge();

  return (
    <SafeAreaContainerView flex={1} edges={['top']} bg={Theme.colors.background.secondary}>
      <LRVPetProfileHeader selectedRecordId={RecordCategoryId.LabRecords} />
      <ScrollContainerView automaticallyAdjustKeyboardInsets>
        <View style={[styles.page, { paddingBottom }]}>
          <Title size={32}>Lab results</Title>
          <LabDay {...params?.listLabs} />
        </View>
      </ScrollContainerView>
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  page: { ...column, gap: 16, padding: 20 },
});
