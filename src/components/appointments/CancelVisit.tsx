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

type Progress = 'asking' | 'running' | 'cancelled' | 'closing' | 'told';

/** What follows by itself. */
const next: Partial<Record<Progress, { progress: Progress; after: number }>> = {
  cancelled: { progress: 'closing', after: 1000 },
  closing: { progress: 'told', after: 500 },
};

interface CancelVisitProps {
  visit: Pick<RootState['SCHEDULE_REDUCER'], 'cancelAppointment' | 'SELECTED_HOSPITAL'>;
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
    const step = next[progress];
    if (!step) return;
    const timer = setTimeout(() => setProgress(step.progress), step.after);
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
          // Told on this sheet, because iOS would not show another one above it.
          setFailure(store.getState().APP_REDUCER.TOAST_MESSAGE || constants.TOAST_MESSAGE);
          dispatch(setToast({ show: false, message: '' }));
        },
      }),
    );
  };

  const isAsked = isOpen && progress !== 'closing' && progress !== 'told';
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
