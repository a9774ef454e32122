import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { TextView } from '@/foundation/primitives';
import { useAppSelector } from '@/store';
import type { UpcomingAppointment } from '@/store/appointments/types';
import type { CareArea } from '@/store/records/types';

interface CareSheetProps {
  /** Which care it is about; the sheet is open while there is one. */
  area?: CareArea;
  onClose: () => void;
  /** Books a visit for the open pet; its reason may be known already. */
  onBook: (apptType?: number) => void;
  /** Some confirmation is under way. */
  isConfirming: boolean;
  onConfirm: (appointment: UpcomingAppointment) => void;
  onOpenVisit: (appointment: UpcomingAppointment) => void;
}

/** How the open pet stands with one kind of care, what to do now, and the histories behind it. */
export function CareSheet({ area, onClose }: CareSheetProps) {
  const care = useAppSelector(({ MY_PET_REDUCER }) =>
    area ? MY_PET_REDUCER.MYPETS_DETAILS?.PreventiveCareModule?.[area] : undefined,
  );
  return (
    <LRVBottomSheet visible={Boolean(care)} backDrop={onClose}>
      <TextView>{care?.Status}</TextView>
    </LRVBottomSheet>
  );
}
