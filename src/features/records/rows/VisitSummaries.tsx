import { View } from 'react-native';
import { LRVRecordAccordian } from '@/components/records/LRVRecordAccordian';
import type { VisitDetail } from '@/store/records/types';
import { RecordLines } from './RecordLines';
import type { RecordRowProps } from './rowProps';

/** A year of visits, each to be opened. */
export function VisitSummaries({
  item,
  index,
  testID,
  actions,
  isLoading,
  ...place
}: RecordRowProps<VisitDetail> & { isLoading?: boolean }) {
  const open = (visit: VisitDetail) => actions?.[0].onPress(visit);

  return (
    <View testID={`VisitSummaries/${testID}`}>
      <LRVRecordAccordian
        {...place}
        loading={isLoading}
        recordItem={item}
        itemIndex={index}
        isTouchableView
        onRecordItemPress={open}
        onArrowButtonClick={open}
        viewAccessibilityLabel={(visit) =>
          `${visit.TransactionTime} ${visit.HospitalName} ${visit.ClientFriendlyAppointmentReason}`
        }
        viewAccessibilityHint="Tap to navigate to detail screen"
        testID={`VisitSummaries/${testID}/RecordAccordian`}
        renderItem={(visit) => (
          <View testID={`${testID}/subItem/${index}`}>
            <RecordLines
              first={visit.HospitalName}
              second={visit.ClientFriendlyAppointmentReason}
            />
          </View>
        )}
      />
    </View>
  );
}
