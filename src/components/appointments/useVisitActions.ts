import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import type { End } from '@/components/core/useSend';
import { showToast } from '@/components/overlays/showToast';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { calendarRecord, goneText } from '@/foundation/rules/appointments';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { AppointmentTexts } from '@/foundation/tables/texts/AppointmentTexts';
import { announce } from '@/platform/accessibility';
import { openLink } from '@/platform/links';
import { useAppDispatch } from '@/store';
import { initConfirmAppointment } from '@/store/appointments/requests';
import type { UpcomingAppointment } from '@/store/appointments/types';
import { initVVMeetingLinkByID } from '@/store/virtual-visit/requests';
import { openVisit } from './openVisit';
import { refreshVisits } from './refreshVisits';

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

/**
 * What can be done with an upcoming visit wherever it is shown: open it, confirm it, join it. If the visit was
 * moved or cancelled elsewhere, the client is told so, and the list of visits is loaded anew.
 */
export function useVisitActions(tags: VisitTags = {}) {
  const dispatch = useAppDispatch();
  const page = useContext(NavigationContext);

  /** Tells the client that the visit which he sees was moved or cancelled elsewhere. */
  const tellChange = (shown: UpcomingAppointment, end: End) => (now?: UpcomingAppointment) => {
    end();
    refreshVisits();
    showToast(now ? AppointmentTexts.MOVED : goneText(calendarRecord(shown)?.startDate), {
      showsFor: 5000,
    });
  };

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
        shown: appointment,
        onChanged: tellChange(appointment, end),
        onSuccess() {
          fireAnalyticEvent(tags.confirmed);
          announce('Confirmed');
          end();
        },
        onFailed() {
          fireAnalyticEvent(tags.confirmFailed);
          end();
          refreshVisits();
        },
      }),
    );
  };

  const join = (appointment: UpcomingAppointment, end: End) => {
    for (const tag of tags.join ?? ['VirtualVisit_Join' as const]) fireAnalyticEvent(tag);
    const enter = (link: string) => {
      openLink(link);
      // A second tap on the way there would open the room twice.
      setTimeout(end, 1000);
    };
    dispatch(
      initVVMeetingLinkByID({
        appointmentId: appointment.AppointmentId,
        shown: appointment,
        onChanged: tellChange(appointment, end),
        onSuccess(link) {
          if (link !== appointment.ClientLink) fireAnalyticEvent(tags.joined);
          // A client who has gone to another page meanwhile stays there.
          if (page?.isFocused() === false) end();
          else enter(link);
        },
        onFailed() {
          fireAnalyticEvent(tags.joinFailed);
          end();
          refreshVisits();
        },
      }),
    );
  };

  return { show, confirm, join };
}
