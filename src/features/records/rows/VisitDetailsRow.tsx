/*
 * Wraps one year of visits in an accordion whose arrow and rows both open the visit through
 * onOpen. The caller names the outer view and the accordion for tests separately.
 */
import { View } from 'react-native';
import { LRVRecordAccordian } from '@/components/records/LRVRecordAccordian';
import type { VisitRowProps } from './rowProps';
import { VisitReason } from './VisitReason';

interface VisitDetailsRowProps extends VisitRowProps {
  rowTestID: string;
  yearTestID: string;
}

/** A year of visits with their reasons, each to be opened. */
export function VisitDetailsRow({
  item,
  index,
  onOpen,
  rowTestID,
  yearTestID,
  testID,
  ...place
}: VisitDetailsRowProps) {
  // The index is the year's place, not the visit's: visits in the third year all get a test ID
  // that ends in /subItem/2.
  return (
    <View testID={rowTestID}>
      <LRVRecordAccordian
        {...place}
        recordItem={item}
        itemIndex={index}
        onArrowButtonClick={onOpen}
        testID={yearTestID}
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
