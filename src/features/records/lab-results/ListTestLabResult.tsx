import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { PageColumn } from '@/components/containers/PageColumn';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { Title } from '@/components/core/Title';
import { AboutPet } from '@/components/pets/AboutPet';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import type { RouteParams } from '@/navigation';
import { useAppSelector } from '@/store';
import type { DateGroup, LabResult } from '@/store/records/types';
import { useFreshRecords } from '../shared/useRecordList';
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
            <Day opened={params?.listLabs} />
          </PageColumn>
        </ScrollContainerView>
      )}
    </AboutPet>
  );
}

/** The day as the list has it by now: some results take longer than others. */
function Day({ opened }: { opened?: DateGroup<LabResult> }) {
  useFreshRecords();
  const listed = useAppSelector(({ MY_PET_REDUCER }) =>
    MY_PET_REDUCER.PET_RECORD_CENTER_DETAILS_FILTER?.ModifiedListLabResults?.find(
      ({ date }) => date === opened?.date,
    ),
  );
  return <LabDay {...(listed ?? opened)} />;
}

const styles = StyleSheet.create({
  page: { gap: 16 },
});
