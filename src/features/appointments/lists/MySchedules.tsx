import { useFocusEffect, useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import { LRVAppointCards } from '@/components/appointments/LRVAppointCards';
import { useClock } from '@/components/appointments/useClock';
import { useVisitActions } from '@/components/appointments/useVisitActions';
import { IconAssets } from '@/components/assets';
import { CardButton } from '@/components/core/CardButton';
import { LoadFailure } from '@/components/core/LoadFailure';
import { useFresh } from '@/components/core/useFresh';
import { useLoad } from '@/components/core/useLoad';
import { beginBooking } from '@/components/wizard/beginBooking';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { hospitalTime } from '@/foundation/rules/appointments';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { AppointmentTexts } from '@/foundation/tables/texts/AppointmentTexts';
import { tID } from '@/foundation/theme/scaling';
import type { RouteParams } from '@/navigation/routes';
import { startTrace } from '@/platform/performance';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { initSetAppointments } from '@/store/appointments/requests';
import type { UpcomingAppointment } from '@/store/appointments/types';
import { initSetReasonsForVisit, initSetVisitTypes } from '@/store/scheduling/requests';
import { AppointmentExpiredPopup } from './AppointmentExpiredPopup';
import { ListPage } from './ListPage';
import { ListPlaceholder } from './ListPlaceholder';
import { NoVisits } from './NoVisits';

/** The visits that are coming up for all pets, the next one first. */
export default function MySchedules() {
  const dispatch = useAppDispatch();
  const { params } = useRoute<RouteProp<RouteParams, 'MySchedule'>>();
  const isFocused = useIsFocused();
  const [isExpiryKnown, setIsExpiryKnown] = useState(false);
  const clientId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.ClientGuid);
  const held = useAppSelector((state) => state.SCHEDULE_REDUCER.APPOINTMENTS);
  const appointments = held ?? [];
  const pets = useAppSelector((state) => state.HOME_REDUCER.AllPetList);
  const [trace] = useState(() => startTrace('UpcomingAppointments.DisplayUpcomingAppointments'));
  const [visits, loadVisits] = useLoad((onSuccess, onFailure) => {
    const onLoaded = () => {
      trace.stop();
      onSuccess();
    };
    dispatch(initSetAppointments({ clientId, onSuccess: onLoaded, onFailure }));
  });
  const { show, confirm, join } = useVisitActions({
    show: 'Coming_Up_Appointment_Details',
    confirm: 'Appointmentcard_Confirm',
    confirmed: 'Appointment_Confirmed',
    confirmFailed: 'Appointment_Confirm_Failed',
    joined: 'VirtualVisit_Join_Success',
    joinFailed: 'VirtualVisit_Join_Failed',
  });
  useClock();
  useFresh(loadVisits);

  useFocusEffect(
    useCallback(() => {
      fireAnalyticEvent('Appointments_Coming_Up');
      dispatch(initSetVisitTypes({ isUserLoggedIn: true, isQuiet: true }));
      const { SCHEDULE_REDUCER } = store.getState();
      dispatch(initSetReasonsForVisit({ SCHEDULE_REDUCER, isQuiet: true }));
    }, [dispatch]),
  );

  // A push message may have emptied the list while it was open.
  const isEmptied = isFocused && visits === 'loaded' && held === null;
  useEffect(() => {
    if (isEmptied) loadVisits();
  }, [isEmptied, loadVisits]);

  const schedule = (tag: AnalyticsTag) => {
    fireAnalyticEvent(tag);
    beginBooking({ returnTo: 'AppointmentStack' });
  };

  const content = () => {
    // Known visits show at once, and are brought up to date in their place.
    if (appointments.length > 0) {
      return (
        <>
          {visits === 'failed' && (
            <View style={{ marginBottom: 16 }}>
              <LoadFailure
                what="appointments"
                message={AppointmentTexts.MAY_BE_OLD}
                onRetry={loadVisits}
              />
            </View>
          )}
          {soonestFirst(appointments).map((appointment, index) => (
            <LRVAppointCards
              key={appointment.AppointmentId}
              appointment={appointment}
              pet={pets.find(({ PatientGuid }) => PatientGuid === appointment.Patient?.PatientId)}
              isLastItem={index === appointments.length - 1}
              onPress={() => show(appointment)}
              onConfirmAppointment={(end) => confirm(appointment, end)}
              onPressJoinBtn={(end) => join(appointment, end)}
            />
          ))}
          <CardButton
            type="buttonIconOrange"
            title="Make an appointment"
            iconSrc={IconAssets.closeCalnderRed}
            accessibilityHint="Tap here to Schedule appointment"
            testID={tID('schedule/addpet/everythinglookok/screen/makeappointment')}
            onPress={() => schedule('Appointments_Coming_Up_Schedule_Appt')}
          />
        </>
      );
    }
    if (visits === 'loading') return <ListPlaceholder />;
    if (visits === 'failed') return <LoadFailure what="appointments" onRetry={loadVisits} />;
    return (
      <NoVisits
        message={AppointmentTexts.APPOINTMENT_DESC}
        accessibilityLabel={`Need an appointment?. ${AppointmentTexts.APPOINTMENT_DESC}. Make an appointment.`}
        onSchedule={() => schedule('Appointments_Coming_Up_Make_Appt_Cta')}
      />
    );
  };

  return (
    <ListPage>
      {content()}
      <AppointmentExpiredPopup
        status={!!params?.showAppointmentExpiredMessage && !isExpiryKnown}
        onClose={() => setIsExpiryKnown(true)}
        onClickable={() => setIsExpiryKnown(true)}
      />
    </ListPage>
  );
}

function soonestFirst(appointments: readonly UpcomingAppointment[]) {
  const timeOf = (appointment: UpcomingAppointment) => Number(hospitalTime(appointment) ?? 0);
  return [...appointments].sort((one, other) => timeOf(one) - timeOf(other));
}
