/*
 * Draws one year of visits with the hospital above the reason. Unlike a row that brings its own
 * touchable, the row here is a plain view: the accordion gets the press handler, the spoken label
 * and the hint as props.
 */
import { View } from 'react-native';
import { LRVRecordAccordian } from '@/components/records/LRVRecordAccordian';
import { RecordLines } from './RecordLines';
import type { VisitRowProps } from './rowProps';

/** A year of visits, each to be opened. */
export function VisitSummaries({ item, index, onOpen, testID, ...place }: VisitRowProps) {
  // A press on the item and one on the arrow both get onOpen, so they lead to the same page. The
  // label is a function because it is made from each visit's own time, hospital and reason.
  return (
    <View testID={`VisitSummaries/${testID}`}>
      <LRVRecordAccordian
        {...place}
        recordItem={item}
        itemIndex={index}
        isTouchableView
        onRecordItemPress={onOpen}
        onArrowButtonClick={onOpen}
        viewAccessibilityLabel={(visit) =>
          [visit.TransactionTime, visit.HospitalName, visit.ClientFriendlyAppointmentReason].join(
            ' ',
          )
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
