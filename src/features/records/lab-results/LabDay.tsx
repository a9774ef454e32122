import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchField } from '@/components/inputs/field/SearchField';
import { useSheet } from '@/components/overlays/useSheet';
import { LabHistorySheet } from '@/components/records/LabHistorySheet';
import { DateBadge } from '@/components/timeline/DateBadge';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { readDate } from '@/foundation/rules/dates';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { DateGroup, LabResult } from '@/store/records/types';
import { NothingOnFilter } from '../shared/NothingOnFilter';
import { LabTestRow } from './LabTestRow';

/** The tests of a day, to be searched by name. A tap on one tells how it turned out before. */
export function LabDay({ date, value }: Partial<DateGroup<LabResult>>) {
  const results = value ?? [];
  const [query, setQuery] = useState('');
  const { sheet: test, openSheet, closeSheet } = useSheet<string>();
  const wanted = query.toLowerCase();
  const found = query
    ? results.filter(({ LabTest }) => LabTest?.toLowerCase().includes(wanted))
    : results;
  const { HospitalName, HospitalState } = results[0] ?? {};
  const count = `${results.length} results`;

  const openHistory = ({ LabTest }: LabResult) => {
    fireAnalyticEvent('Pet_Record_Labs_ViewTestHistory');
    openSheet(LabTest);
  };

  return (
    <>
      <View style={styles.order}>
        <DateBadge date={readDate(date)} isSpoken />
        <View
          accessible
          accessibilityLabel={[HospitalName, count].filter(Boolean).join(', ')}
          style={styles.place}
        >
          <TextView
            size={15}
            font={Theme.fonts.PoppinsBold}
            color={Theme.colors.text.secondary}
            testID={tID('shop/view_cart/link')}
          >
            {[HospitalName, HospitalState].filter(Boolean).join(', ')}
          </TextView>
          <TextView size={14} testID={tID('shop/view_cart/description')}>
            {count}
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
      {value && found.length === 0 && <NothingOnFilter />}
      {found.map((lab, index) => (
        <LabTestRow key={index} lab={lab} onPress={() => openHistory(lab)} />
      ))}
      {test && <LabHistorySheet test={test} state={HospitalState} onClose={closeSheet} />}
    </>
  );
}

const styles = StyleSheet.create({
  order: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  place: { flex: 1, gap: 4 },
  rule: { height: 1, backgroundColor: Theme.colors.common.horizontalGray },
});
