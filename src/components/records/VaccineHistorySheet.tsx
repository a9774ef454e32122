import type { ReactNode } from 'react';
import { IconAssets } from '@/components/assets';
import { TextView } from '@/foundation/primitives';
import type { DueItem } from '@/store/records/types';
import { HistorySheet } from './HistorySheet';
import { usePetHistory } from './usePetHistory';

interface VaccineHistorySheetProps {
  name: string;
  /** What preventive care says of the vaccine; otherwise the latest record tells how it stands. */
  care?: Pick<DueItem, 'Status' | 'StatusColor' | 'ReceivedDate'>;
  /** Above the years, once they are there: `VaccineVisit`. */
  children?: ReactNode;
  testID: string;
  onClose: () => void;
}

/** How the open pet stands with a vaccine, and when it got it. It is open as long as it is drawn. */
export function VaccineHistorySheet({ name, children, testID, onClose }: VaccineHistorySheetProps) {
  const history = usePetHistory('Vaccines', name);
  return (
    <HistorySheet
      title={name}
      icon={IconAssets.ic_injection}
      iconLabel="Vaccine Image"
      history={history}
      renderItem={({ HospitalName }) => <TextView>{HospitalName}</TextView>}
      testID={`${testID}-vaccine-bottom`}
      onClose={onClose}
    >
      {children}
    </HistorySheet>
  );
}
