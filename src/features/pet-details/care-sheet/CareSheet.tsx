import type { VisitControls } from '@/components/appointments/UpcomingVisit';
import { useSheet } from '@/components/overlays/useSheet';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { useOpenPetPage } from '@/navigation';
import { useAppSelector } from '@/store';
import type { UpcomingAppointment } from '@/store/appointments/types';
import { careKinds, type SheetArea } from './careKinds';
import type { CareItem } from './DueItems';
import { ItemHistory } from './ItemHistory';
import { LRVPreventivaCareDropSheet } from './LRVPreventivaCareDropSheet';

interface CareSheetProps extends VisitControls {
  /** The kind of care that the sheet is about. The sheet is open while there is one. */
  area?: SheetArea;
  onClose: () => void;
  /** Books a visit for the open pet; its reason may be known already. */
  onBook: (apptType?: number) => void;
}

/** How the open pet stands with one kind of care, and the history of each vaccine and medication. */
export function CareSheet({ area, onClose, onBook, onConfirm, onOpenVisit }: CareSheetProps) {
  const care = useAppSelector(
    ({ MY_PET_REDUCER }) => area && MY_PET_REDUCER.MYPETS_DETAILS?.PreventiveCareModule?.[area],
  );
  const {
    sheet: item,
    openSheet: openItem,
    closeSheet: closeItem,
    afterSheet,
  } = useSheet<CareItem>();
  const openPetPage = useOpenPetPage();

  const closeAll = () => {
    onClose();
    closeItem();
  };
  const actions = {
    onConfirm,
    onOpenVisit(appointment: UpcomingAppointment) {
      closeAll();
      onOpenVisit(appointment);
    },
    onBook(apptType?: number) {
      closeAll();
      onBook(apptType);
    },
  };

  return (
    <>
      {area && care && (
        <LRVPreventivaCareDropSheet
          area={area}
          care={care}
          onClose={onClose}
          onOpenItem={(chosen) => {
            if (chosen.Status !== 'Missing') fireAnalyticEvent('Pet_Expand_Vaccine_Detail');
            onClose();
            openItem(chosen);
          }}
          onOpenHistory={() => {
            onClose();
            afterSheet(() => openPetPage(careKinds[area].history.route));
          }}
          {...actions}
        />
      )}
      {item && <ItemHistory item={item} onClose={closeItem} {...actions} />}
    </>
  );
}
