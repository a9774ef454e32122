import { useSend } from '@/components/core/useSend';
import { UNSURE } from '@/foundation/tables/messages';
import { PrecheckinTexts } from '@/foundation/tables/texts/PrecheckinTexts';
import { endSteps } from '@/navigation';
import { STEPS } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store';
import { isUnsure } from '@/store/api';
import type { PrecheckinAnswers } from '@/store/appointments/checkinTypes';
import { initSavePrecheckin } from '@/store/appointments/requests';
import type { SvxAppointment } from '@/store/appointments/types';
import { showCheckInFailure } from './showCheckInFailure';

/** Enough to read two sentences, in milliseconds. */
const READING_TIME = 8000;

interface CheckIn {
  answers: PrecheckinAnswers;
  hasSurgeryAcknowledgementConsented: boolean;
  /** How long the message about a refusal stays, in milliseconds. */
  visibilityTime: number;
}

/** Sends all answers at the end of the check-in, and leads to its confirmation. */
export function useCheckInSave(appointment: SvxAppointment | undefined) {
  const dispatch = useAppDispatch();
  const clientId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.ClientGuid);

  return useSend((end, checkIn: CheckIn) => {
    const { answers, hasSurgeryAcknowledgementConsented, visibilityTime } = checkIn;
    dispatch(
      initSavePrecheckin({
        body: {
          appointmentID: appointment?.appointmentID,
          hospitalID: appointment?.hospitalID,
          clientId,
          // The check-in begins only once the client has agreed to the care.
          hasATPCConsented: true,
          hasSurgeryAcknowledgementConsented,
          // The answers come in the order of their questions, for JavaScript sorts numeric keys.
          questions: Object.values(answers).filter((answer) => answer !== undefined),
        },
        // The confirmation takes the place of the steps, so that nobody sends the answers again.
        onUploadSuccess: () =>
          end(
            () => endSteps(STEPS.checkIn, 'ConfirmationScreen', { key: appointment }),
            PrecheckinTexts.SAVED,
          ),
        onUploadFailure(failure) {
          end();
          if (isUnsure(failure)) showCheckInFailure(READING_TIME, UNSURE.CHECK_IN);
          else showCheckInFailure(visibilityTime);
        },
      }),
    );
  });
}
