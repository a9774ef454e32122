import { View } from 'react-native';
import { LRVRecordAccordian } from '@/components/records/LRVRecordAccordian';
import type { VisitDetail } from '@/store/records/types';
import type { RecordRowProps } from './rowProps';
import { VisitReason } from './VisitReason';

/** A year of past visits, each to be opened. */
export function VisitHistory({
  item,
  index,
  testID,
  actions,
  isLoading,
  ...place
}: RecordRowProps<VisitDetail> & { isLoading?: boolean }) {
  const open = (visit: VisitDetail) => actions?.[0].onPress(visit);

  return (
    <View testID={`VisitHistory/${testID}`}>
      <LRVRecordAccordian
        {...place}
        loading={isLoading}
        recordItem={item}
        itemIndex={index}
        onArrowButtonClick={open}
        testID={`VisitHistory/${testID}/RecordAccordian`}
        renderItem={(visit) => (
          <VisitReason
            visit={visit}
            onPress={() => open(visit)}
            testID={`${testID}/subItem/${index}`}
          />
        )}
      />
    </View>
  );
}
