import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useStore } from 'react-redux';
import { CancelVisit } from '@/components/appointments/CancelVisit';
import { useGoneVisit } from '@/components/appointments/useGoneVisit';
import { useListedVisit } from '@/components/appointments/useListedVisit';
import { VisitButton } from '@/components/appointments/VisitButton';
import { VisitHospital } from '@/components/appointments/VisitHospital';
import { VisitSectionTitle } from '@/components/appointments/VisitSectionTitle';
import { IconAssets } from '@/components/assets';
import { PageColumn } from '@/components/containers/PageColumn';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { ButtonRow } from '@/components/core/ButtonRow';
import { Title } from '@/components/core/Title';
import { ExitModal } from '@/components/overlays/ExitModal';
import { useSheet } from '@/components/overlays/useSheet';
import { moveVisit } from '@/components/wizard/beginBooking';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { addToCalendar } from '@/foundation/device/calendar';
import { calendarRecord, goneText, slotCalendarRecord } from '@/foundation/rules/appointments';
import { duplicateKey } from '@/foundation/rules/duplicates';
import { getUserSpeficConstants } from '@/foundation/rules/userConstants';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { RouteParams } from '@/navigation';
import { startTrace } from '@/platform/performance';
import { useAppDispatch, type RootState } from '@/store';
import { updateGuestUserCreatedAppointments } from '@/store/app/persistSlice';
import type { BookedVisit } from '@/store/booking/types';
import { CertificateReminder } from '../review/CertificateReminder';
import { PetCard } from '../review/PetCard';
import { petFacts } from '../review/visitFacts';
import { keepForGuest } from '../shared/keepForGuest';
import { askForRating } from './askForRating';
import { Celebration } from './Celebration';
import { useBookedVisit } from './useBookedVisit';
import { useWayOut } from './useWayOut';
import { VisitFactsCard } from './VisitFactsCard';

/** The visit is booked: everything about it at a glance, and what can be done with it. */
export default function YouAreAllSet() {
  const { params } = useRoute<RouteProp<RouteParams, 'YouAreAllSet'>>();
  return params?.visit ? (
    <Confirmation key={params.visit.cancelAppointment} booked={params.visit} />
  ) : null;
}

/** Shows the booking that it is given: the store may know another one by now. */
function Confirmation({ booked }: { booked: BookedVisit }) {
  const visit = useBookedVisit(booked);
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const [user] = useState(() => store.getState().PERSIST_REDUCER);
  const { sheet, openSheet, closeSheet } = useSheet<'cancel' | 'reschedule'>();

  const isClient = user.IS_AUTHORIZED;
  const hospital = visit.VISIT_HOSPITAL;
  const { petName = '', locum_doctor_name } = getUserSpeficConstants(visit, user);
  const { breed, gender, age } = petFacts(visit, user);
  const listed = useListedVisit(visit.cancelAppointment);
  // The services know the instant, also of a visit that was moved over a change of the clocks.
  const entry =
    (listed && calendarRecord(listed)) ??
    slotCalendarRecord(visit.SELECTED_SLOT, petName, hospital?.HospitalName ?? '');
  const { close, leaveCancelled } = useWayOut(isClient, visit);
  const [isCancelled, setIsCancelled] = useState(false);
  const hasLeftList = useGoneVisit(visit.cancelAppointment);
  const isGone = hasLeftList && !isCancelled;

  const [trace] = useState(() =>
    startTrace(
      `${user.USER_INFO ? 'MakeAppointment' : 'MakeAppointmentGuest'}.AppointmentConfirmation`,
    ),
  );
  const arrive = useEffectEvent(() => {
    trace.stop();
    if (isClient) fireAnalyticEvent('client_appt_step8_appt_scheduled');
    // The user is asked even if he has left the page by then.
    setTimeout(askForRating, 2000);
  });
  useEffect(() => arrive(), []);

  const addVisitToCalendar = () => {
    fireAnalyticEvent('Guest_Appt_Addcalendar');
    addToCalendar(entry, () =>
      fireAnalyticEvent(isClient ? 'client_appt_addcalendar' : 'guest_appt_addcalendar'),
    );
  };

  const askToCancel = () => {
    fireAnalyticEvent(isClient ? 'client_appt_step8_appt_cancel' : 'Guest_Appt_Cancel');
    openSheet('cancel');
  };

  const forgetVisit = () => {
    setIsCancelled(true);
    if (isClient) return fireAnalyticEvent('client_appt_step8_appt_cancelled');
    const appointmentType = duplicateKey(petName, visit.VISIT_TYPE.Text);
    const appointmentData = store
      .getState()
      .PERSIST_REDUCER.GUEST_USER_CREATED_APPOINTMENTS.filter(
        (booking) => booking.appointmentType !== appointmentType,
      );
    dispatch(updateGuestUserCreatedAppointments({ appointmentType, appointmentData }));
  };

  const keepVisit = () => {
    if (isClient) fireAnalyticEvent('client_appt_step8_appt_cancel_failure');
    keepForGuest(visit);
  };

  const askToReschedule = () => {
    fireAnalyticEvent('client_appt_step8_appt_reschedule');
    openSheet('reschedule');
  };

  const reschedule = () => {
    closeSheet();
    const { PetItem, VISIT_TYPE, HEALTH_CERTIFICATE_CHECKED, Appointment, REASONS } = visit;
    const { SELECTED_REASON } = REASONS;
    moveVisit({
      PetItem,
      VISIT_TYPE,
      HEALTH_CERTIFICATE_CHECKED,
      SELECTED_REASON,
      VISIT_HOSPITAL: hospital,
      // With the notes as this page shows them: what the client changes from here on counts as his own.
      MOVED_APPOINTMENT: { ...Appointment, ...listed, ClientComments: SELECTED_REASON?.notes },
      CalendarAppoinmentData: entry,
      SCREEN_ON_CLOSE: visit.SCREEN_ON_CLOSE,
      PARAMS_ON_CLOSE: visit.PARAMS_ON_CLOSE,
    });
  };

  return (
    <SafeAreaContainerView flex={1} edges={['top']} bg={Theme.colors.background.secondary}>
      <ScrollContainerView>
        <PageColumn>
          {isGone ? <Title>{goneText(entry.startDate)}</Title> : <Celebration />}

          <View>
            <VisitSectionTitle
              accessibilityLabel={`${CommonTexts.THISAPPOINTMENT} ${petName}.  ${breed}. ${gender}. ${age}`}
            >
              {CommonTexts.THISAPPOINTMENT}
            </VisitSectionTitle>
            <PetCard visit={visit} />
          </View>

          {hospital && <VisitHospital hospital={hospital} distance={hospital.Distance} />}

          <View>
            <VisitSectionTitle>{CommonTexts.APPOINTMENTDETAILS}</VisitSectionTitle>
            <VisitFactsCard
              visit={visit}
              nextVet={locum_doctor_name}
              onAddToCalendar={isGone ? undefined : addVisitToCalendar}
            />
          </View>

          {isClient && visit.HEALTH_CERTIFICATE_CHECKED && <CertificateReminder />}

          {!isGone && (
            <ButtonRow>
              <VisitButton
                type="buttonWithBlueIcon"
                title={CommonTexts.CANCEL}
                iconSrc={IconAssets.closeCalender}
                accessibilityHint={
                  isClient ? 'tap here to cancel appointments' : 'Tap here to cancel appointment'
                }
                testID={tID('schedule/steps/youareallset/cancel-btn')}
                onPress={askToCancel}
              />
              {isClient && (
                <VisitButton
                  type="enableButtonLightOrange"
                  title={CommonTexts.RESCHEDULE}
                  iconSrc={IconAssets.closeCalnderRed}
                  accessibilityHint="Tap here to reschedule"
                  testID={tID('schedule/steps/youareallset/reschedule-btn')}
                  onPress={askToReschedule}
                />
              )}
            </ButtonRow>
          )}
          <VisitButton
            type="buttonIconOrange"
            title="Close"
            iconSrc={IconAssets.button_forward}
            accessibilityLabel="Close"
            accessibilityHint="Tap to close"
            testID={tID('schedule/steps/youareallset/done-btn')}
            onPress={close}
          />
        </PageColumn>
      </ScrollContainerView>

      <CancelVisit
        title={CommonTexts.ARE_YOU_SURE_CANCEL_APPOINTMENT}
        appointmentId={visit.cancelAppointment}
        hospitalId={hospital?.HospitalId}
        entry={entry}
        isOpen={sheet === 'cancel'}
        onClose={closeSheet}
        onCancelled={forgetVisit}
        onFailed={keepVisit}
        onDone={leaveCancelled}
      />
      <ExitModal
        status={sheet === 'reschedule'}
        title={CommonTexts.RESCHEDULE_BOTTOM_TITLE}
        leftBtnTitle={CommonTexts.NO}
        leftBtnHint="Keeps the appointment"
        rightBtnTitle={CommonTexts.YES}
        rightBtnHint="Chooses another time"
        onClose={closeSheet}
        onClickable={reschedule}
      />
    </SafeAreaContainerView>
  );
}
