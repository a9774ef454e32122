import { useEffect, useMemo } from 'react';
import { HistoryItem } from '@/components/appointments/HistoryItem';
import { LoadFailure } from '@/components/core/LoadFailure';
import { useFresh } from '@/components/core/useFresh';
import { useLoad } from '@/components/core/useLoad';
import { beginBooking } from '@/components/wizard/beginBooking';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { goTo } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { initGetAppointmentHistory } from '@/store/appointments/requests';
import type { PastAppointment } from '@/store/appointments/types';
import { clearHistoryPetVisit } from '@/store/visits/slice';
import { ListPage } from './ListPage';
import { ListPlaceholder } from './ListPlaceholder';
import { NoVisits } from './NoVisits';

/** The client's past visits, year by year. */
export default function AppointmentHistory() {
  const dispatch = useAppDispatch();
  const clientId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.ClientGuid);
  const userId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.UserMembershipId);
  const history = useAppSelector((state) => state.SCHEDULE_REDUCER.APPOINTMENT_HISTORY);
  const pets = useAppSelector((state) => state.HOME_REDUCER.PetList);
  const years = useMemo(
    () => [...history].sort((one, other) => (Number(other.Year) || 0) - (Number(one.Year) || 0)),
    [history],
  );
  const hasYears = years.length > 0;
  const [progress, loadHistory] = useLoad((onSuccess, onFailure) => {
    dispatch(
      initGetAppointmentHistory({ clientId, userMembershipId: userId, onSuccess, onFailure }),
    );
  });

  useFresh(loadHistory);

  useEffect(() => {
    dispatch(clearHistoryPetVisit());
    fireAnalyticEvent('Appointments_History');
  }, [dispatch, clientId, userId]);

  const open = (historyItem: PastAppointment) => {
    fireAnalyticEvent('Historical_Appointment_Clicked');
    goTo('PastAppointmentDetails', { historyItem });
  };

  const schedule = () => {
    fireAnalyticEvent('Appointments_History_Make_Appt_Cta');
    beginBooking({ returnTo: 'AppointmentHistory' });
  };

  const content = () => {
    if (hasYears) {
      return (
        <>
          {years.map((year, index) => (
            <HistoryItem
              key={`${year.Year}_item`}
              historyItem={{ ...year, isExpand: index === 0 }}
              historyItemIndex={index}
              isLastItem={index === years.length - 1}
              PetList={pets}
              onPress={open}
              testId="history/appointments"
            />
          ))}
        </>
      );
    }
    if (progress === 'loading') return <ListPlaceholder />;
    if (progress === 'failed') return <LoadFailure what="history" onRetry={loadHistory} />;
    return (
      <NoVisits
        message={CommonTexts.SUGGEST_DESC}
        accessibilityLabel={`Need an appointment?. ${CommonTexts.SUGGEST_DESC}. Make an appointment. `}
        onSchedule={schedule}
      />
    );
  };

  return (
    <ListPage
      testID="history/appointments/mainitem"
      listTestID="history/appointments/mainitem/list"
    >
      {content()}
    </ListPage>
  );
}
