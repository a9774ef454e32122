import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { ExitModal } from '@/components/overlays/ExitModal';
import { OpenEmailModal } from '@/components/overlays/OpenEmailModal';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { constants } from '@/foundation/tables/messages';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { useAppDispatch, useAppSelector, type RootState } from '@/store';
import { setToast } from '@/store/app/appSlice';
import { initCancelAppointment } from '@/store/appointments/requests';
import type { BookedVisit } from '@/store/booking/types';

type Progress = 'asking' | 'running' | 'cancelled' | 'told';

/** How long "Cancelled" stands in the place of "Yes". */
const CANCELLED_SHOWS_FOR = 1000;

interface CancelVisitProps {
  visit: Pick<BookedVisit, 'cancelAppointment' | 'SELECTED_HOSPITAL'>;
  isOpen: boolean;
  onClose: () => void;
  onCancelled: () => void;
  /** The user has read that the visit is cancelled. */
  onDone: () => void;
}

/** Asks whether the visit shall be cancelled, cancels it, and tells how that went. */
export function CancelVisit({ visit, isOpen, onClose, onCancelled, onDone }: CancelVisitProps) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const [progress, setProgress] = useState<Progress>('asking');
  const [failure, setFailure] = useState('');
  /** A second tap comes before the button is gone. */
  const isSent = useRef(false);

  useEffect(() => {
    if (progress !== 'cancelled') return;
    const timer = setTimeout(() => setProgress('told'), CANCELLED_SHOWS_FOR);
    return () => clearTimeout(timer);
  }, [progress]);

  const cancel = () => {
    const hospitalID = visit.SELECTED_HOSPITAL?.HospitalId;
    if (!hospitalID || isSent.current) return;
    isSent.current = true;
    setFailure('');
    setProgress('running');
    dispatch(
      initCancelAppointment({
        appointmentID: visit.cancelAppointment,
        hospitalID,
        onSuccess() {
          if (isClient) fireAnalyticEvent('client_appt_step8_appt_cancelled');
          setProgress('cancelled');
          onCancelled();
        },
        onFailed() {
          if (isClient) fireAnalyticEvent('client_appt_step8_appt_cancel_failure');
          isSent.current = false;
          setProgress('asking');
          // Told where it can be tried again; the app's own error sheet would cover that.
          setFailure(store.getState().APP_REDUCER.TOAST_MESSAGE || constants.TOAST_MESSAGE);
          dispatch(setToast({ show: false, message: '' }));
        },
      }),
    );
  };

  const isAsked = isOpen && progress !== 'told';
  const close = () => {
    setFailure('');
    onClose();
  };

  return (
    <>
      <ExitModal
        // A failure is told also when the sheet was closed meanwhile.
        status={isAsked || !!failure}
        title={CommonTexts.ARE_YOU_SURE_CANCEL_APPOINTMENT}
        description={failure && `${failure} ${CommonTexts.NO_CHANGES_MADE}`}
        leftBtnTitle={CommonTexts.NO}
        leftBtnHint="Keeps the appointment"
        rightBtnTitle={CommonTexts.YES}
        rightBtnHint="Cancels the appointment"
        loading={progress === 'running'}
        successStatus={progress === 'cancelled'}
        onClose={close}
        onClickable={cancel}
      />
      <OpenEmailModal
        status={progress === 'told'}
        title={CommonTexts.APPOINTMENT_CANCELLED}
        centerBtnTitle={CommonTexts.GOT_IT}
        onClose={onDone}
        onClickable={onDone}
      />
    </>
  );
}
