import { useEffect, useRef, useState } from 'react';
import { ExitModal } from '@/components/overlays/ExitModal';
import { moveVisit } from '@/components/wizard/beginBooking';
import { calendarRecord } from '@/foundation/rules/appointments';
import { constants } from '@/foundation/tables/messages';
import { AppointmentTexts } from '@/foundation/tables/texts/AppointmentTexts';
import { store, useAppDispatch } from '@/store';
import { setToast } from '@/store/app/appSlice';
import type { UpcomingAppointment } from '@/store/appointments/types';
import type { PetItem } from '@/store/home/types';
import { initGetHospitalDetailsByID } from '@/store/hospitals/requests';
import type { HospitalRecord } from '@/store/hospitals/types';
import { bookedChoice } from './bookedChoice';

interface MoveVisitProps {
  visit: UpcomingAppointment;
  pet: PetItem;
  isOpen: boolean;
  onClose: () => void;
}

/** Asks whether the visit shall be moved, and leads to the other times of its hospital. */
export function MoveVisit({ visit, pet, isOpen, onClose }: MoveVisitProps) {
  const dispatch = useAppDispatch();
  const [isLoading, setIsLoading] = useState(false);
  /** Ends with the sheet: whoever has closed it isn't led on when the hospital's record comes. */
  const isWanted = useRef(false);

  useEffect(() => {
    if (!isOpen) isWanted.current = false;
  }, [isOpen]);

  const chooseTime = (hospital: HospitalRecord) => {
    const { REASONS, VISIT_TYPES } = store.getState().SCHEDULE_REDUCER;
    const { REASONS_LIST } = REASONS;
    moveVisit({
      ...bookedChoice(visit, pet, { REASONS_LIST, VISIT_TYPES }),
      PetItem: pet,
      VISIT_HOSPITAL: hospital,
      MOVED_APPOINTMENT: visit,
      CalendarAppoinmentData: calendarRecord(visit) ?? null,
      SCREEN_ON_CLOSE: 'AppointmentDetails',
      PARAMS_ON_CLOSE: { appointment: visit },
    });
  };

  const loadHospital = () => {
    isWanted.current = true;
    setIsLoading(true);
    dispatch(
      initGetHospitalDetailsByID({
        hospitalId: visit.Hospital?.HospitalId ?? '',
        onSuccess(hospital) {
          setIsLoading(false);
          if (!isWanted.current) return;
          onClose();
          chooseTime(hospital);
        },
        onFailed() {
          setIsLoading(false);
          // An answer without a hospital opens no error sheet by itself.
          if (isWanted.current)
            dispatch(setToast({ show: true, message: constants.TOAST_MESSAGE }));
        },
      }),
    );
  };

  return (
    <ExitModal
      status={isOpen}
      title={AppointmentTexts.RESCHEDULE_BOTTOM_TITLE}
      leftBtnTitle={AppointmentTexts.NO}
      leftBtnHint="Keeps the appointment"
      rightBtnTitle={AppointmentTexts.YES}
      rightBtnHint="Chooses another time"
      isWaiting={isLoading}
      onClose={onClose}
      onClickable={loadHospital}
    />
  );
}
