import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useState } from 'react';
import { goTo } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import type { PrecheckinAnswers } from '@/store/appointments/checkinTypes';
import { initSavePrecheckin } from '@/store/appointments/requests';
import type { SvxAppointment } from '@/store/appointments/types';
import { showFailure } from './showFailure';

interface CheckIn {
  answers: PrecheckinAnswers;
  hasSurgeryAcknowledgementConsented: boolean;
  /** How long a failure is told, in milliseconds. */
  visibilityTime: number;
}

/** Sends all answers at the end of the check-in, and leads to its confirmation. */
export function useCheckInSave(appointment: SvxAppointment | undefined) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const clientId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.ClientGuid);
  const [isSaving, setIsSaving] = useState(false);
  // Nobody leaves without knowing whether the answers have arrived.
  usePreventRemove(isSaving, () => {});

  const save = ({ answers, hasSurgeryAcknowledgementConsented, visibilityTime }: CheckIn) => {
    // The button can be reached once more while the confirmation slides in.
    if (!navigation.isFocused()) return;
    setIsSaving(true);
    dispatch(
      initSavePrecheckin({
        body: {
          appointmentID: appointment?.appointmentID,
          hospitalID: appointment?.hospitalID,
          clientId,
          // Nobody gets here who has not agreed.
          hasATPCConsented: true,
          hasSurgeryAcknowledgementConsented,
          // Keys that are numbers come in their order.
          questions: Object.values(answers).filter((answer) => answer !== undefined),
        },
        onUploadSuccess() {
          setIsSaving(false);
          if (navigation.isFocused()) goTo('ConfirmationScreen', { key: appointment });
        },
        onUploadFailure() {
          setIsSaving(false);
          showFailure(visibilityTime);
        },
      }),
    );
  };

  return { isSaving, save };
}
