import { DietPassButton, DietPassValidity } from '@/components/records/DietPass';
import { LRVRecordAccordian } from '@/components/records/LRVRecordAccordian';
import type { DietPassDownloads } from '@/components/records/useDietPass';
import { TouchableView } from '@/foundation/primitives';
import { formatDate, readDate } from '@/foundation/rules/dates';
import type { MedicationRecord } from '@/store/records/types';
import { CareLines } from './CareLines';
import type { RecordRowProps } from './rowProps';

interface MedicationsProps extends RecordRowProps<MedicationRecord> {
  /** The list was searched for one name, so the cards show their dates instead. */
  isOnlySearchFilterSelected: boolean;
  dietPass: DietPassDownloads;
  /** Shows when else the pet got the medication. */
  onOpen: (medication: MedicationRecord) => void;
}

/** A year of medications. A therapeutic diet comes with the card with which a shop sells it. */
export function Medications({
  item,
  index,
  isOnlySearchFilterSelected,
  dietPass,
  onOpen,
  testID,
  ...place
}: MedicationsProps) {
  return (
    <LRVRecordAccordian
      {...place}
      recordItem={item}
      itemIndex={index}
      onArrowButtonClick={onOpen}
      testID={testID}
      renderItem={(medication) => (
        <Medication
          medication={medication}
          isTitledByDate={isOnlySearchFilterSelected}
          onPress={() => onOpen(medication)}
          testID={testID}
        />
      )}
      renderActions={(medication) =>
        medication.IsDPxeligible && (
          <DietPassButton
            progress={dietPass.progressOf(medication)}
            onPress={() => dietPass.download(medication)}
            testID="DPX-Download-btn"
          />
        )
      }
    />
  );
}

interface MedicationProps {
  medication: MedicationRecord;
  isTitledByDate: boolean;
  onPress: () => void;
  testID: string;
}

function Medication({ medication, isTitledByDate, onPress, testID }: MedicationProps) {
  const { Description, DateGiven, Location, Doctor, IsDPxeligible } = medication;
  const date = formatDate(readDate(DateGiven), 'shortDay');
  const title = isTitledByDate ? date : Description;

  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={[date, title, Location, Doctor, spokenDietPass(medication)]
        .filter(Boolean)
        .join(', ')}
      accessibilityHint="Tap to navigate to detail screen"
      onPress={onPress}
    >
      <CareLines title={title} hospital={Location} doctor={Doctor} testID={testID} />
      {IsDPxeligible && (
        <DietPassValidity
          expiry={medication.DPxExpiryDate}
          isExpired={Boolean(medication.IsDPxExpiry)}
          testID={`records/item-DPxExpiryDate/${testID}`}
        />
      )}
    </TouchableView>
  );
}

function spokenDietPass({ IsDPxeligible, IsDPxExpiry, DPxExpiryDate }: MedicationRecord) {
  if (!IsDPxeligible) return '';
  return IsDPxExpiry
    ? "DietPass Expired. Please contact your vet to update your pet's therapeutic diet."
    : `DietPass Valid until: ${formatDate(readDate(DPxExpiryDate), 'shortDay')}`;
}
