import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSend } from '@/components/core/useSend';
import { ExitModal } from '@/components/overlays/ExitModal';
import { OpenEmailModal } from '@/components/overlays/OpenEmailModal';
import { showToast } from '@/components/overlays/showToast';
import { endMove } from '@/components/wizard/endBooking';
import { handleCalendarEvents } from '@/foundation/device/calendar';
import { constants, UNSURE } from '@/foundation/tables/messages';
import { AppointmentTexts } from '@/foundation/tables/texts/AppointmentTexts';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { useAppDispatch, useAppSelector } from '@/store';
import { isUnsure, type Failure } from '@/store/api';
import { setToast } from '@/store/app/appSlice';
import { initCancelAppointment } from '@/store/appointments/requests';
import type { UpcomingAppointment } from '@/store/appointments/types';
import type { CalendarAppointment } from '@/store/scheduling/types';
import { refreshVisits } from './refreshVisits';
import { useListedVisit } from './useListedVisit';

/** How long "Cancelled" stands in the place of "Yes". */
const CANCELLED_SHOWS_FOR = 1000;

interface CancelVisitProps {
  title: string;
  appointmentId: string;
  hospitalId: number | undefined;
  /** The visit as the phone's calendar may have it. */
  entry: CalendarAppointment | undefined;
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
  entry,
  isOpen,
  onClose,
  onCancelled,
  onFailed,
  onDone,
}: CancelVisitProps) {
  const dispatch = useAppDispatch();
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const listed = useListedVisit(appointmentId);
  /** The visit as its page showed it when the question opened; none for guests, who have no list of visits. */
  const shown = useRef<UpcomingAppointment>(undefined);
  const navigation = useNavigation();
  const [progress, setProgress] = useState<'cancelled' | 'told'>();
  const [failure, setFailure] = useState('');

  const keepShown = useEffectEvent(() => {
    shown.current = listed;
  });
  useEffect(() => {
    if (isOpen) keepShown();
  }, [isOpen]);

  useEffect(() => {
    if (progress !== 'cancelled') return;
    const timer = setTimeout(() => setProgress('told'), CANCELLED_SHOWS_FOR);
    return () => clearTimeout(timer);
  }, [progress]);

  const [isCancelling, cancel] = useSend((end) => {
    setFailure('');
    dispatch(
      initCancelAppointment({
        appointmentID: appointmentId,
        hospitalID: hospitalId,
        shown: shown.current,
        onSuccess() {
          if (entry) handleCalendarEvents({ action: 'cancel', currentAppoinment: entry });
          endMove(appointmentId);
          onCancelled();
          end(() => setProgress('cancelled'), CommonTexts.APPOINTMENT_CANCELLED);
        },
        onFailed(failed) {
          onFailed?.();
          end();
          const message = wordsFor(failed, isClient);
          // The question tells of the failure, and "Yes" tries again. A client on another page reads the error sheet.
          if (navigation.isFocused()) setFailure(message);
          else dispatch(setToast({ show: true, message }));
        },
        onChanged() {
          end();
          onClose();
          refreshVisits();
          showToast(AppointmentTexts.MOVED, { showsFor: 5000 });
        },
      }),
    );
  });

  const close = () => {
    setFailure('');
    onClose();
  };

  return (
    <>
      <ExitModal
        // A failure is told also when the sheet was closed meanwhile.
        status={(isOpen && progress !== 'told') || !!failure}
        title={title}
        description={failure}
        leftBtnTitle={CommonTexts.NO}
        leftBtnHint="Keeps the appointment"
        rightBtnTitle={CommonTexts.YES}
        rightBtnHint="Cancels the appointment"
        isWaiting={isCancelling}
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

function wordsFor(failure: Failure, isClient: boolean) {
  if (!isUnsure(failure)) return `${constants.TOAST_MESSAGE} ${CommonTexts.NO_CHANGES_MADE}`;
  return isClient ? UNSURE.CHANGE : UNSURE.CANCELLATION;
}
