import { View } from 'react-native';
import { LRVRecordAccordian } from '@/components/records/LRVRecordAccordian';
import type { VisitRowProps } from './rowProps';
import { VisitReason } from './VisitReason';

/** A year of invoices, each to be opened. */
export function VisitDetailsRow({ item, index, onOpen, testID, ...place }: VisitRowProps) {
  return (
    <View testID={`VisitDetails/${testID}`}>
      <LRVRecordAccordian
        {...place}
        recordItem={item}
        itemIndex={index}
        onArrowButtonClick={onOpen}
        testID={testID}
        renderItem={(visit) => (
          <VisitReason
            visit={visit}
            onPress={() => onOpen(visit)}
            testID={`${testID}/subItem/${index}`}
          />
        )}
      />
    </View>
  );
}
