import { useEffect } from 'react';
import { useOwnHospital } from '@/components/hospitals/useOwnHospital';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { useAppSelector } from '@/store';

/** Reports which cards the user gets to see. */
export function useReportCards() {
  const actionItems = useAppSelector((state) => state.HOME_REDUCER.recommendedAppointments);
  const appointments = useAppSelector((state) => state.SCHEDULE_REDUCER.APPOINTMENTS);
  const { hospital } = useOwnHospital();

  useEffect(() => {
    fireAnalyticEvent('Dashboard_Viewed');
  }, []);

  useEffect(() => {
    if (actionItems.length > 0) fireAnalyticEvent('Action_Item_Card_Viewed');
    // Also reported while the list of visits is loading.
    if (appointments?.length !== 0) fireAnalyticEvent('Upcoming_Appt_Card_Viewed');
    if (hospital) fireAnalyticEvent('Location_Card_Viewed');
  }, [actionItems, appointments, hospital]);
}
