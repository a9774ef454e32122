import { View } from 'react-native';
import { LRVRecordAccordian } from '@/components/records/LRVRecordAccordian';
import type { VisitDetail } from '@/store/records/types';
import type { RecordRowProps } from './rowProps';
import { VisitReason } from './VisitReason';

/** A year of invoices, each to be opened. */
export function VisitDetailsRow({
  item,
  index,
  testID,
  actions,
  ...place
}: RecordRowProps<VisitDetail>) {
  const open = (visit: VisitDetail) => actions?.[0].onPress(visit);

  return (
    <View testID={`VisitDetails/${testID}`}>
      <LRVRecordAccordian
        {...place}
        recordItem={item}
        itemIndex={index}
        onArrowButtonClick={open}
        testID={testID}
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
