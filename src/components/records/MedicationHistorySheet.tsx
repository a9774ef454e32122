import { IconAssets } from '@/components/assets';
import { TextView } from '@/foundation/primitives';
import type { HistoryType } from '@/store/records/types';
import { HistorySheet } from './HistorySheet';
import { usePetHistory } from './usePetHistory';

interface MedicationHistorySheetProps {
  name: string;
  type?: Extract<HistoryType, 'Medications' | 'Parasites'>;
  testID: string;
  onClose: () => void;
}

/** When the open pet got a medication. It is open as long as it is drawn. */
export function MedicationHistorySheet({
  name,
  type = 'Medications',
  testID,
  onClose,
}: MedicationHistorySheetProps) {
  const history = usePetHistory(type, name);
  return (
    <HistorySheet
      title={name}
      icon={IconAssets.ic_medication_history}
      iconLabel="medication"
      history={history}
      renderItem={({ Description }) => <TextView>{Description}</TextView>}
      testID={`${testID}-medication-bottom`}
      onClose={onClose}
    />
  );
}
