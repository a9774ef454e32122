import { CheckRow } from '@/components/wizard/CheckRow';
import type { VisitReason } from '@/store/scheduling/types';

interface LRVIllnessStatusProps {
  data: VisitReason[];
  selectedData: VisitReason[];
  onSelect: (reason: VisitReason) => void;
  /** Of every check box. */
  testID: string;
}

/** Ailments to choose from; any number of them. */
export const LRVIllnessStatus = ({ data, selectedData, onSelect, testID }: LRVIllnessStatusProps) =>
  data.map((reason, index) => (
    <CheckRow
      key={reason.AppointmentReasonId}
      index={index}
      text={nameOf(reason).replace(/\s*\/\s*/g, ' / ')}
      isChecked={selectedData.some(
        ({ AppointmentReasonId }) => AppointmentReasonId === reason.AppointmentReasonId,
      )}
      onPress={() => onSelect(reason)}
      testID={testID}
    />
  ));

const nameOf = ({ Text, value = '', highlight, disabled }: VisitReason) =>
  Text ? `${Text}${highlight && disabled ? '*' : ''}` : value;
