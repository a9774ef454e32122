import { useEffect, useReducer, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { IconAssets, ImageAssets } from '@/components/assets';
import { LRVButton } from '@/components/core/LRVButton';
import { Placeholder } from '@/components/core/Placeholder';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { ImageView, TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo } from '@/navigation';
import { openLink } from '@/platform/links';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { initConfirmAppointment } from '@/store/appointments/requests';
import type { UpcomingAppointment } from '@/store/appointments/types';
import { initSetReasonsForVisit } from '@/store/scheduling/requests';
import { setAppointment } from '@/store/scheduling/slice';
import { initVVMeetingLinkByID } from '@/store/virtual-visit/requests';
import { AppointmentCard } from '../cards/AppointmentCard';
import { cardSize } from '../cards/cardSize';
import { ScheduleCard } from '../cards/ScheduleCard';
import { LoadFailure } from '@/components/core/LoadFailure';
import { SectionTitle } from './SectionTitle';
import type { Progress } from './useHomeData';

interface UpcomingAppointmentsProps {
  progress: Progress;
  onRetry: () => void;
  onSchedule: () => void;
}

/** The visits that are coming up, and the way to the next one. */
export function UpcomingAppointments({ progress, onRetry, onSchedule }: UpcomingAppointmentsProps) {
  const hasAppointments = useAppSelector((state) =>
    Boolean(state.SCHEDULE_REDUCER.APPOINTMENTS?.length),
  );

  const content = () => {
    if (progress === 'loading') {
      return (
        <View style={styles.cards}>
          <Placeholder {...cardSize} />
          <Placeholder {...cardSize} />
        </View>
      );
    }
    if (hasAppointments) return <Cards onSchedule={onSchedule} />;
    if (progress === 'failed') return <LoadFailure what="appointments" onRetry={onRetry} />;
    return <NoAppointment onSchedule={onSchedule} />;
  };

  return (
    <View style={styles.section}>
      <SectionTitle icon={IconAssets.ic_calendar} testID={tID('dashboard/nopetmessage-txt')}>
        Upcoming appointments
      </SectionTitle>
      {content()}
    </View>
  );
}

function Cards({ onSchedule }: { onSchedule: () => void }) {
  const dispatch = useAppDispatch();
  const appointments = useAppSelector((state) => state.SCHEDULE_REDUCER.APPOINTMENTS) ?? [];
  const pets = useAppSelector((state) => state.HOME_REDUCER.AllPetList);
  const [confirming, setConfirming] = useState<string>();
  useClock();

  const show = (appointment: UpcomingAppointment) => {
    const { SCHEDULE_REDUCER } = store.getState();
    dispatch(initSetReasonsForVisit({ SCHEDULE_REDUCER }));
    fireAnalyticEvent('home_view_appointmentdetails');
    dispatch(setAppointment(appointment));
    goTo('AppointmentDetails');
  };

  const confirm = (appointment: UpcomingAppointment) => {
    fireAnalyticEvent('Appt_Confirm_Click');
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

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={[styles.cards, styles.inset]}
    >
      {appointments.map((appointment) => (
        <AppointmentCard
          key={appointment.AppointmentId}
          appointment={appointment}
          pet={pets.find(({ PatientGuid }) => PatientGuid === appointment.Patient?.PatientId)}
          isLoading={confirming === appointment.AppointmentId}
          onPress={() => show(appointment)}
          onConfirmAppointment={() => confirm(appointment)}
          onPressJoinBtn={() => join(appointment)}
        />
      ))}
      <ScheduleCard
        onPress={() => {
          fireAnalyticEvent('Appt_Schedule_Click');
          onSchedule();
        }}
      />
    </ScrollView>
  );
}

/** Draws anew as time goes by: the room of a virtual visit opens while the user waits for it. */
function useClock() {
  const [, draw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    const timer = setInterval(draw, 30_000);
    return () => clearInterval(timer);
  }, []);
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

const NoAppointment = ({ onSchedule }: { onSchedule: () => void }) => (
  <View style={styles.empty}>
    <ImageView
      source={ImageAssets.no_appt}
      accessibilityLabel="Calendar icon"
      accessibilityHint="This is the calendar icon for no appointments"
      resizeMode="contain"
      testID={tID('dashboard/calendar-icon')}
      style={styles.picture}
    />
    <TextView size={18} font={Theme.fonts.PoppinsBold} color={Theme.colors.text.secondary}>
      Need an appointment?
    </TextView>
    <TextView size={15} align="center" color={Theme.colors.text.secondary}>
      You don’t have any upcoming appointments, but you can easily schedule one now.
    </TextView>
    <View style={styles.button}>
      <LRVButton
        type="borderedFilledOrange"
        title="Make an appointment"
        height={48}
        accessibilityHint="Tap here to make an appointment"
        testID={tID('dashboard/make-appointment-btn')}
        onPress={onSchedule}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  section: {
    gap: 12,
    marginHorizontal: -20,
    paddingHorizontal: 20,
    paddingVertical: 20,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Theme.colors.common.horizontalGray,
  },
  row: { marginHorizontal: -20 },
  cards: { flexDirection: 'row', gap: 12 },
  inset: { paddingHorizontal: 20 },
  empty: {
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderRadius: 16,
    backgroundColor: Theme.colors.background.veryLightBlue,
  },
  picture: { width: 130, height: 130, flexGrow: 0 },
  button: { width: '100%', maxWidth: 300, marginTop: 8 },
});
