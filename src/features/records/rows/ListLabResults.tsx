import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { View } from 'react-native';
import { LRVRecordAccordian } from '@/components/records/LRVRecordAccordian';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { useNavigationHistory } from '@/navigation/NavigationHistory';
import type { DateGroup, LabResult } from '@/store/records/types';
import { RecordLines } from './RecordLines';
import type { RecordRowProps } from './rowProps';

type LabDay = DateGroup<LabResult>;

/** A year of lab days, each to be opened. */
export function ListLabResults({ item, index, testID, ...place }: RecordRowProps<LabDay>) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { navigateTo } = useNavigationHistory();

  const open = (listLabs: LabDay) => {
    fireAnalyticEvent('Pet_Record_Labs_ViewTestHistory');
    navigateTo('ListTestLabResult', navigation, { listLabs });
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
