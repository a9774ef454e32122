import { useState } from 'react';
import { fireAnalyticEvent } from '@/foundation/analytics';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { goTo } from '@/navigation';
import { openLink } from '@/platform/links';
import { store, useAppDispatch } from '@/store';
import { initConfirmAppointment } from '@/store/appointments/requests';
import type { UpcomingAppointment } from '@/store/appointments/types';
import { initSetReasonsForVisit } from '@/store/scheduling/requests';
import { setAppointment } from '@/store/scheduling/slice';
import { initVVMeetingLinkByID } from '@/store/virtual-visit/requests';

/** What can be done with an upcoming visit wherever it is shown: open it, confirm it, join it. */
export function useVisitActions(
  viewTag: AnalyticsTag,
  confirmTag: AnalyticsTag = 'Appt_Confirm_Click',
) {
  const dispatch = useAppDispatch();
  /** The id of the visit whose confirmation is under way. */
  const [confirming, setConfirming] = useState<string>();

  const show = (appointment: UpcomingAppointment) => {
    const { SCHEDULE_REDUCER } = store.getState();
    dispatch(initSetReasonsForVisit({ SCHEDULE_REDUCER }));
    fireAnalyticEvent(viewTag);
    dispatch(setAppointment(appointment));
    goTo('AppointmentDetails');
  };

  const confirm = (appointment: UpcomingAppointment) => {
    fireAnalyticEvent(confirmTag);
    setConfirming(appointment.AppointmentId);
    const done = () => setConfirming(undefined);
    dispatch(
      initConfirmAppointment({
        appointmentID: appointment.AppointmentId,
        appointmentPatientID: appointment.Patient?.PatientId,
        appointmentStartTime: appointment.AppointmentStartTime,
        hospitalID: appointment.Hospital?.HospitalId,
        onSuccess: done,
        onFailed: done,
      }),
    );
  };

  return { show, confirm, confirming, join };
}

function join({ AppointmentId, IsMeridorHospital, ClientLink }: UpcomingAppointment) {
  fireAnalyticEvent('Appt_Join_Now_Click');
  fireAnalyticEvent('VirtualVisit_Join');
  if (IsMeridorHospital && ClientLink) return openLink(ClientLink);
  store.dispatch(
    initVVMeetingLinkByID({
      appointmentId: AppointmentId,
      onSuccess: openLink,
      onFailed: () => undefined,
    }),
  );
}
