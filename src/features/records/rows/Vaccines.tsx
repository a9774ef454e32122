/*
 * Hands one year of vaccines to the accordion and tells it how to draw each one. The arrow and the
 * card itself both lead to onOpen, with the vaccine as its argument. The first and last flags of
 * the year travel on to the accordion in the spread props.
 */
import { LRVRecordAccordian } from '@/components/records/LRVRecordAccordian';
import { TouchableView } from '@/foundation/primitives';
import type { VaccineRecord } from '@/store/records/types';
import { CareLines } from './CareLines';
import type { RecordRowProps } from './rowProps';

interface VaccinesProps extends RecordRowProps<VaccineRecord> {
  /** Shows how the pet stands with the vaccine. */
  onOpen: (vaccine: VaccineRecord) => void;
}

/** A year of vaccines, each to be opened. */
export const Vaccines = ({ item, index, onOpen, testID, ...place }: VaccinesProps) => (
  <LRVRecordAccordian
    {...place}
    recordItem={item}
    itemIndex={index}
    onArrowButtonClick={onOpen}
    testID={testID}
    renderItem={(vaccine) => {
      // The label leaves out empty fields before joining, so a vaccine without a doctor is read as
      // date, description and hospital, with no blank line at the end.
      const { Description, DateGiven, HospitalName, Doctor } = vaccine;
      return (
        <TouchableView
          accessibilityRole="button"
          accessibilityLabel={[DateGiven, Description, HospitalName, Doctor]
            .filter(Boolean)
            .join('\n')}
          accessibilityHint="Tap to navigate"
          onPress={() => onOpen(vaccine)}
          testID={`${testID}/subItem`}
        >
          <CareLines title={Description} hospital={HospitalName} doctor={Doctor} testID={testID} />
        </TouchableView>
      );
    }}
  />
);
