/*
 * Draws one year of visits through the accordion, with the reason and hospital of each, and passes
 * a press on the row or its arrow to onOpen.
 */
import { View } from 'react-native';
import { LRVRecordAccordian } from '@/components/records/LRVRecordAccordian';
import type { VisitRowProps } from './rowProps';
import { VisitReason } from './VisitReason';

/** A year of past visits, each to be opened. */
export function VisitHistory({ item, index, onOpen, testID, ...place }: VisitRowProps) {
  // The outer test IDs are built from testID with a VisitHistory prefix, while the rows use testID
  // as it is.
  return (
    <View testID={`VisitHistory/${testID}`}>
      <LRVRecordAccordian
        {...place}
        recordItem={item}
        itemIndex={index}
        onArrowButtonClick={onOpen}
        testID={`VisitHistory/${testID}/RecordAccordian`}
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
