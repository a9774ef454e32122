/*
 * Makes a pressable card out of one visit, with its two texts drawn by RecordLines and the press
 * left to the caller.
 */
import { TouchableView } from '@/foundation/primitives';
import type { VisitDetail } from '@/store/records/types';
import { RecordLines } from './RecordLines';

interface VisitReasonProps {
  visit: VisitDetail;
  onPress: () => void;
  testID: string;
}

/** Why the pet came, and where; a tap opens the visit. */
export const VisitReason = ({ visit, onPress, testID }: VisitReasonProps) => {
  // The time is spoken in the label but not drawn on the card. A missing field joins as an empty
  // string, so the label still reads.
  const { TransactionTime, ClientFriendlyAppointmentReason: reason, HospitalName } = visit;
  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={[TransactionTime, reason, HospitalName].join(' ')}
      accessibilityHint="Tap to navigate to detail screen"
      onPress={onPress}
      testID={testID}
    >
      <RecordLines first={reason} second={HospitalName} />
    </TouchableView>
  );
};
