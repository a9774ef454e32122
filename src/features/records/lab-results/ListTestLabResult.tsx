import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { DateBadge } from '@/components/core/DateBadge';
import { Title } from '@/components/core/Title';
import { SearchField } from '@/components/inputs/field/SearchField';
import { useSheet } from '@/components/overlays/useSheet';
import { LRVPetProfileHeader } from '@/components/pets/LRVPetProfileHeader';
import { LabHistorySheet } from '@/components/records/LabHistorySheet';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { readDate } from '@/foundation/rules/dates';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { tID } from '@/foundation/theme/scaling';
import { TAB_BAR_ROOM } from '@/foundation/theme/tabBarRoom';
import { Theme } from '@/foundation/theme/Theme';
import type { RouteParams } from '@/navigation';
import { NothingOnFilter } from '../shared/NothingOnFilter';
import { LabTestRow } from './LabTestRow';

/** What the laboratory found on one day. A tap on a test tells how it turned out before. */
export default function ListTestLabResult() {
  const { params } = useRoute<RouteProp<RouteParams, 'ListTestLabResult'>>();
  const { date = '', value: results = [] } = params?.listLabs ?? {};
  const [query, setQuery] = useState('');
  const { sheet: test, openSheet, closeSheet } = useSheet<string>();

  const found = results.filter(
    ({ LabTest }) => !query || LabTest?.toLowerCase().includes(query.toLowerCase()),
  );
  const { HospitalName, HospitalState } = results[0] ?? {};
  const place = [HospitalName, HospitalState].filter(Boolean).join(', ');

  const openHistory = (labTest: string) => {
    fireAnalyticEvent('Pet_Record_Labs_ViewTestHistory');
    if (labTest) openSheet(labTest);
  };

  return (
    <SafeAreaContainerView flex={1} edges={['top']} bg={Theme.colors.background.secondary}>
      <LRVPetProfileHeader selectedRecordId={RecordCategoryId.LabRecords} />
      <ScrollContainerView automaticallyAdjustKeyboardInsets>
        <View style={styles.page}>
          <Title size={32}>Lab results</Title>
          <View style={styles.order}>
            <DateBadge date={readDate(date)} isSpoken />
            <View
              accessible
              accessibilityLabel={`${HospitalName}, ${results.length} results`}
              style={styles.place}
            >
              <TextView
                size={15}
                font={Theme.fonts.PoppinsBold}
                color={Theme.colors.text.secondary}
                testID={tID('shop/view_cart/link')}
              >
                {place}
              </TextView>
              <TextView size={14} testID={tID('shop/view_cart/description')}>
                {`${results.length} results`}
              </TextView>
            </View>
          </View>
          <View style={styles.rule} />
          <SearchField
            value={query}
            onChange={setQuery}
            maxLength={30}
            placeholder="Search"
            spokenName="Search bar. Text Field"
            buttonLabel={query ? 'Clear' : 'Search'}
            buttonHint="Tap to search"
            testID={tID('addpet/breed/seach')}
          />
          {found.length === 0 && <NothingOnFilter />}
          {found.map((lab, index) => (
            <LabTestRow key={index} lab={lab} onPress={() => openHistory(lab.LabTest)} />
          ))}
        </View>
      </ScrollContainerView>
      {test && <LabHistorySheet test={test} state={HospitalState} onClose={closeSheet} />}
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 20, paddingBottom: TAB_BAR_ROOM },
  order: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  place: { flex: 1, gap: 4 },
  rule: { height: 1, backgroundColor: Theme.colors.common.horizontalGray },
});
