import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { ExitModal } from '@/components/overlays/ExitModal';
import { OpenEmailModal } from '@/components/overlays/OpenEmailModal';
import { constants } from '@/foundation/tables/messages';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { useAppDispatch, type RootState } from '@/store';
import { setToast } from '@/store/app/appSlice';
import { initCancelAppointment } from '@/store/appointments/requests';

type Progress = 'asking' | 'running' | 'cancelled' | 'told';

/** How long "Cancelled" stands in the place of "Yes". */
const CANCELLED_SHOWS_FOR = 1000;

interface CancelVisitProps {
  title: string;
  appointmentId: string;
  hospitalId: number | undefined;
  isOpen: boolean;
  onClose: () => void;
  onCancelled: () => void;
  onFailed?: () => void;
  /** The user has read that the visit is cancelled. */
  onDone: () => void;
}

/** Asks whether the visit shall be cancelled, cancels it, and tells how that went. */
export function CancelVisit({
  title,
  appointmentId,
  hospitalId,
  isOpen,
  onClose,
  onCancelled,
  onFailed,
  onDone,
}: CancelVisitProps) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const [progress, setProgress] = useState<Progress>('asking');
  const [failure, setFailure] = useState('');
  /** A second tap comes before the button is gone. */
  const isSent = useRef(false);
  const isHere = useRef(false);

  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);

  useEffect(() => {
    if (progress !== 'cancelled') return;
    const timer = setTimeout(() => setProgress('told'), CANCELLED_SHOWS_FOR);
    return () => clearTimeout(timer);
  }, [progress]);

  const cancel = () => {
    if (isSent.current) return;
    isSent.current = true;
    setFailure('');
    setProgress('running');
    dispatch(
      initCancelAppointment({
        appointmentID: appointmentId,
        hospitalID: hospitalId,
        onSuccess() {
          setProgress('cancelled');
          onCancelled();
        },
        onFailed(reason) {
          onFailed?.();
          const message = store.getState().APP_REDUCER.TOAST_MESSAGE || constants.TOAST_MESSAGE;
          // The app's own error sheet tells whoever has left.
          if (!isHere.current) return dispatch(setToast({ show: true, message }));
          isSent.current = false;
          setProgress('asking');
          // Told where it can be tried again; the error sheet would cover that. Whether a request came
          // through whose answer was lost, nobody knows.
          const isUnchanged = reason?.status !== null;
          setFailure(isUnchanged ? `${message} ${CommonTexts.NO_CHANGES_MADE}` : message);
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
        title={title}
        description={failure}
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
