import { View } from 'react-native';
import { LRVRecordAccordian } from '@/components/records/LRVRecordAccordian';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { useOpenPetPage } from '@/navigation';
import type { DateGroup, LabResult } from '@/store/records/types';
import { RecordLines } from './RecordLines';
import type { RecordRowProps } from './rowProps';

type LabDay = DateGroup<LabResult>;

/** A year of lab days, each to be opened. */
export function ListLabResults({ item, index, testID, ...place }: RecordRowProps<LabDay>) {
  const openPetPage = useOpenPetPage();

  const open = (listLabs: LabDay) => {
    fireAnalyticEvent('Pet_Record_Labs_ViewTestHistory');
    openPetPage('ListTestLabResult', { listLabs });
  };

  return (
    <View testID={`ListLabResults/${testID}`}>
      <LRVRecordAccordian
        {...place}
        recordItem={item}
        itemIndex={index}
        isTouchableView
        onRecordItemPress={open}
        onArrowButtonClick={open}
        viewAccessibilityLabel={({ value }) =>
          [value[0]?.Date, value[0]?.HospitalName, countOf(value)].join(', ')
        }
        testID={`ListLabResults/${testID}/RecordAccordian`}
        renderItem={({ value }) => (
          <View testID={`${testID}/subItem/${index}`}>
            <RecordLines first={placeOf(value[0])} second={countOf(value)} />
          </View>
        )}
      />
    </View>
  );
}

const countOf = (results: LabResult[]) => `${results.length} results`;

const placeOf = ({ HospitalName, HospitalState }: Partial<LabResult> = {}) =>
  [HospitalName, HospitalState].filter(Boolean).join(', ');
