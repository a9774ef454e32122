import { useEffect } from 'react';
import { useOwnHospital } from '@/components/hospitals/useOwnHospital';
import { fireAnalyticEvent } from '@/foundation/analytics';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { useAppSelector } from '@/store';

/** Reports the first page, and each kind of card on it when the user gets to see it. */
export function useReportCards() {
  const { hospital } = useOwnHospital();
  const hasActionItems = useAppSelector(
    ({ HOME_REDUCER }) => HOME_REDUCER.recommendedAppointments.length > 0,
  );
  // Also reported while the list of visits is loading.
  const hasAppointments = useAppSelector(
    ({ SCHEDULE_REDUCER }) => SCHEDULE_REDUCER.APPOINTMENTS?.length !== 0,
  );

  useReport('Dashboard_Viewed', true);
  useReport('Action_Item_Card_Viewed', hasActionItems);
  useReport('Upcoming_Appt_Card_Viewed', hasAppointments);
  useReport('Location_Card_Viewed', Boolean(hospital));
}

function useReport(tag: AnalyticsTag, isSeen: boolean) {
  useEffect(() => {
    if (isSeen) fireAnalyticEvent(tag);
  }, [tag, isSeen]);
}
