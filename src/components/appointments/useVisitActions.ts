import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import type { End } from '@/components/core/useSend';
import { fireAnalyticEvent } from '@/foundation/analytics';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { announce } from '@/platform/accessibility';
import { openLink } from '@/platform/links';
import { useAppDispatch } from '@/store';
import { initConfirmAppointment } from '@/store/appointments/requests';
import type { UpcomingAppointment } from '@/store/appointments/types';
import { initVVMeetingLinkByID } from '@/store/virtual-visit/requests';
import { openVisit } from './openVisit';

/** What the analytics are told of each action. */
interface VisitTags {
  show?: AnalyticsTag;
  confirm?: AnalyticsTag;
  confirmed?: AnalyticsTag;
  confirmFailed?: AnalyticsTag;
  /** "VirtualVisit_Join" alone, unless a screen says otherwise. */
  join?: AnalyticsTag[];
  joined?: AnalyticsTag;
  joinFailed?: AnalyticsTag;
}

/** What can be done with an upcoming visit wherever it is shown: open it, confirm it, join it. */
export function useVisitActions(tags: VisitTags = {}) {
  const dispatch = useAppDispatch();
  const page = useContext(NavigationContext);

  const show = (appointment: UpcomingAppointment) => {
    fireAnalyticEvent(tags.show);
    openVisit(appointment);
  };

  const confirm = (appointment: UpcomingAppointment, end: End) => {
    fireAnalyticEvent(tags.confirm);
    dispatch(
      initConfirmAppointment({
        appointmentID: appointment.AppointmentId,
        appointmentPatientID: appointment.Patient?.PatientId,
        appointmentStartTime: appointment.AppointmentStartTime,
        hospitalID: appointment.Hospital?.HospitalId,
        onSuccess() {
          fireAnalyticEvent(tags.confirmed);
          announce('Confirmed');
          end();
        },
        onFailed() {
          fireAnalyticEvent(tags.confirmFailed);
          end();
        },
      }),
    );
  };

  const join = (
    { AppointmentId, IsMeridorHospital, ClientLink }: UpcomingAppointment,
    end: End,
  ) => {
    for (const tag of tags.join ?? ['VirtualVisit_Join' as const]) fireAnalyticEvent(tag);
    const enter = (link: string) => {
      openLink(link);
      // A second tap on the way there would open the room twice.
      setTimeout(end, 1000);
    };
    if (IsMeridorHospital && ClientLink) return enter(ClientLink);
    dispatch(
      initVVMeetingLinkByID({
        appointmentId: AppointmentId,
        onSuccess(link) {
          fireAnalyticEvent(tags.joined);
          // Whoever has gone elsewhere meanwhile is not taken away from there.
          if (page?.isFocused() === false) end();
          else enter(link);
        },
        onFailed() {
          fireAnalyticEvent(tags.joinFailed);
          end();
        },
      }),
    );
  };

  return { show, confirm, join };
}
