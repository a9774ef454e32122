/*
 * Shows the pet's upcoming visits grouped by day, each as a card with the actions that its status
 * allows. The visits are read through one hook while another reports how their loading went, and a
 * failure replaces the whole section. A tap on a card or its arrow shows the visit; confirming and
 * joining run through the same set of visit actions.
 */
import { View } from 'react-native';
import { useClock } from '@/components/appointments/useClock';
import { usePetVisits } from '@/components/appointments/usePetVisits';
import { useVisitActions } from '@/components/appointments/useVisitActions';
import { useVisitList } from '@/components/appointments/useVisitList';
import { VisitActions } from '@/components/appointments/VisitActions';
import { VisitSectionTitle } from '@/components/appointments/VisitSectionTitle';
import { LoadFailure } from '@/components/core/LoadFailure';
import type { End } from '@/components/core/useSend';
import { RecordItem } from '@/components/records/RecordItem';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { canConfirm, visitStatus } from '@/foundation/rules/appointments';
import { tID } from '@/foundation/theme/scaling';
import { goTo } from '@/navigation';
import type { UpcomingAppointment } from '@/store/appointments/types';
import { groupByTransactionTime } from '../shared/appointmentDays';
import { useIsHub } from '../shared/hub';
import { ComingVisit } from './ComingVisit';

/** The pet's upcoming visits by day, with what there is to do about them now. */
export function ComingUp() {
  const visits = usePetVisits();
  const { show, confirm, join } = useVisitActions();
  const isHub = useIsHub();
  // Both the card and its actions begin their test ids with this, and it differs between the hub
  // and the visit history.
  const testID = isHub ? 'appointmentRenderItem' : 'Visithistory';
  useClock();
  const [progress, loadVisits] = useVisitList();
  // The early returns stand below all the hooks, because React needs the same hooks in the same
  // order on each render. A failure is shown even if visits from an earlier load are still there.
  if (progress === 'failed') return <LoadFailure what="appointments" onRetry={loadVisits} />;
  // Without visits the heading goes too, and the section takes no room.
  if (visits.length === 0) return null;

  /** Opens a virtual visit: by its link, or by the consent that leads to the app's own room. */
  const enter = (visit: UpcomingAppointment, end: End) => {
    // On the hub each visit is joined directly. Elsewhere that takes both the flag and a link: a
    // visit with a ClientLink but without IsMeridorHospital goes on to the consent.
    if (isHub || (visit.IsMeridorHospital && visit.ClientLink)) return join(visit, end);
    fireAnalyticEvent('VirtualVisit_Join');
    // The navigation is passed to end as a callback, so it is end that decides when it runs.
    end(() => goTo('ClientConsent', { appointmentId: visit.AppointmentId }));
  };

  // The day's headerDate is the key, so it has to differ from group to group. An empty status
  // means that there is nothing to do, and such a visit gets a card without actions.
  return (
    <View>
      <VisitSectionTitle testID={tID('dashboard/nopetmessage-txt')}>Coming up</VisitSectionTitle>
      {groupByTransactionTime(visits).map((day, index) => (
        <RecordItem
          key={day.headerDate}
          day={day}
          isLastItem
          onArrowButtonClick={show}
          testID={`Visithistory/${index}`}
          renderItem={(visit) => (
            <ComingVisit
              visit={visit}
              status={statusOf(visit)}
              onPress={() => show(visit)}
              testID={testID}
            />
          )}
          renderActions={(visit) =>
            statusOf(visit) !== '' && (
              <VisitActions
                appointment={visit}
                mayConfirm={canConfirm(visit)}
                onConfirm={(end) => confirm(visit, end)}
                onJoin={(end) => enter(visit, end)}
                testID={testID}
              />
            )
          }
        />
      ))}
    </View>
  );
}

/** The word on a visit's card. On this list a visit can be confirmed even while its room is open. */
const statusOf = (visit: UpcomingAppointment) => visitStatus(visit, canConfirm(visit));
