import { useFocusEffect, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useCallback, useEffect, useState, type PropsWithChildren } from 'react';
import { View } from 'react-native';
import { CancelVisit } from '@/components/appointments/CancelVisit';
import { useClock } from '@/components/appointments/useClock';
import { useGoneVisit } from '@/components/appointments/useGoneVisit';
import { useVisitActions } from '@/components/appointments/useVisitActions';
import { VisitHospital } from '@/components/appointments/VisitHospital';
import { VisitSectionTitle } from '@/components/appointments/VisitSectionTitle';
import { IconAssets } from '@/components/assets';
import { PageColumn } from '@/components/containers/PageColumn';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { CopyText } from '@/components/core/CopyText';
import { titleLook } from '@/components/core/Title';
import { useSheet } from '@/components/overlays/useSheet';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { addToCalendar } from '@/foundation/device/calendar';
import { calendarRecord, visitKind } from '@/foundation/rules/appointments';
import { getPetType } from '@/foundation/rules/petKinds';
import { PET_TYPE } from '@/foundation/tables/petTypes';
import { AppointmentTexts } from '@/foundation/tables/texts/AppointmentTexts';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useHeaderAction, type RouteParams } from '@/navigation';
import { store, useAppDispatch, useAppSelector } from '@/store';
import type { UpcomingAppointment } from '@/store/appointments/types';
import type { PetItem } from '@/store/home/types';
import { initSetReasonsForVisit, initSetVisitTypes } from '@/store/scheduling/requests';
import { ExpectedPet } from './ExpectedPet';
import { GoneVisit } from './GoneVisit';
import { MoveVisit } from './MoveVisit';
import { useOpenedVisit, useVisitDetails } from './useOpenedVisit';
import { VisitButtons } from './VisitButtons';
import { VisitFacts } from './VisitFacts';

/** A visit that is coming up: everything about it, and what can be done with it. */
export default function AppointmentDetails() {
  const dispatch = useAppDispatch();
  const { params } = useRoute<RouteProp<RouteParams, 'AppointmentDetails'>>();

  useHeaderAction({
    left: {
      icon: IconAssets.ic_blue_back_arrow,
      goTo: 'back',
      testId: tID('appointmentDetails/header/left-btn'),
      label: 'Go back',
      hint: 'Tap to go to previous screen',
    },
  });

  useFocusEffect(
    useCallback(() => {
      // Another time is booked with the visit's reasons and type; the first page forgets both lists.
      const { SCHEDULE_REDUCER } = store.getState();
      dispatch(initSetVisitTypes({ isUserLoggedIn: true, isQuiet: true }));
      dispatch(initSetReasonsForVisit({ SCHEDULE_REDUCER, isQuiet: true }));
    }, [dispatch]),
  );

  return params?.appointment ? <Details opened={params.appointment} /> : null;
}

function Details({ opened }: { opened: UpcomingAppointment }) {
  const visit = useOpenedVisit(opened);
  const isGone = useGoneVisit(visit.AppointmentId);
  /** Cancelled on this page, where the sheet of the cancellation tells so. */
  const [isCancelled, setIsCancelled] = useState(false);
  const navigation = useNavigation();
  const petId = visit.Patient?.PatientId;
  const pet = useAppSelector((state) =>
    state.HOME_REDUCER.AllPetList.find(({ PatientGuid }) => PatientGuid === petId),
  );
  const mayMove = useMayMove(visit, pet);
  const [details, loadDetails] = useVisitDetails(visit);
  const entry = calendarRecord(visit);
  const title = titleOf(entry?.startDate);
  const { sheet, openSheet, closeSheet } = useSheet<'cancel' | 'reschedule'>();
  const { confirm, join } = useVisitActions({
    confirm: 'Upcoming_Apptdetails_Confirm_Clicked',
    join: ['Upcoming_AppointmentDetails_Join'],
  });
  useClock();

  useEffect(() => void fireAnalyticEvent('Upcoming_Appointment_Details'), []);

  const askToReschedule = () => {
    fireAnalyticEvent('Client_Appt_Reschedule_Initiated');
    fireAnalyticEvent('client_appt_start');
    openSheet('reschedule');
  };

  const forgetVisit = () => {
    setIsCancelled(true);
    fireAnalyticEvent('Client_Appt_Cancel_Complete');
  };

  const isLost = isGone && !isCancelled;
  return (
    <>
      <Page>
        {isLost ? (
          <GoneVisit visit={visit} />
        ) : (
          <>
            <CopyText
              {...titleLook}
              copied={title.slice(0, -1)}
              testID={tID('appointment-details/title-lbl')}
            >
              {title}
            </CopyText>

            <View>
              <VisitSectionTitle copied="This appointment is for">
                {CommonTexts.THISAPPOINTMENT}
              </VisitSectionTitle>
              <ExpectedPet visit={visit} pet={pet} />
            </View>

            {visit.Hospital && (
              <VisitHospital
                hospital={visit.Hospital}
                distance={visit.Hospital.DistanceFromDeviceLocation}
                eventTagName="Upcoming_Appointment_Preferred_Location"
              />
            )}

            <View>
              <VisitSectionTitle copied="Appointment details">
                {CommonTexts.APPOINTMENTDETAILS}
              </VisitSectionTitle>
              <VisitFacts
                visit={visit}
                progress={details}
                onRetry={loadDetails}
                onAddToCalendar={() =>
                  entry && addToCalendar(entry, () => fireAnalyticEvent('Client_Appt_AddCalendar'))
                }
              />
            </View>

            <VisitButtons
              visit={visit}
              onReschedule={mayMove && details === 'loaded' ? askToReschedule : undefined}
              isRescheduleLoading={mayMove && details === 'loading'}
              onCancel={() => openSheet('cancel')}
              onConfirm={(end) => confirm(visit, end)}
              onJoin={(end) => join(visit, end)}
            />
          </>
        )}
      </Page>

      {/* Stays when the visit has left the list: this cancellation may be why, and has to be told. */}
      <CancelVisit
        title={AppointmentTexts.CANCEL_BOTTOM_TITLE}
        appointmentId={visit.AppointmentId}
        hospitalId={visit.Hospital?.HospitalId}
        entry={entry}
        isOpen={sheet === 'cancel'}
        onClose={closeSheet}
        onCancelled={forgetVisit}
        onDone={() => navigation.goBack()}
      />
      {pet && !isLost && (
        <MoveVisit visit={visit} pet={pet} isOpen={sheet === 'reschedule'} onClose={closeSheet} />
      )}
    </>
  );
}

const titleOf = (start = Infinity) =>
  start <= Date.now() ? 'Your appointment has started.' : 'Your appointment is coming up soon!';

const Page = ({ children }: PropsWithChildren) => (
  <SafeAreaContainerView flex={1} edges={[]} bg={Theme.colors.background.secondary}>
    <ScrollContainerView>
      <PageColumn>{children}</PageColumn>
    </ScrollContainerView>
  </SafeAreaContainerView>
);

const FIXED = 5;

/** The visits of dogs and cats can be moved in the app, for most reasons. */
function useMayMove(visit: UpcomingAppointment, pet: PetItem | undefined) {
  const movable = useAppSelector((state) => state.APP_REDUCER.RESCHEDULE_ALLOWED_REASON_ID_LIST);
  return (
    pet !== undefined &&
    getPetType(pet) !== PET_TYPE.EXOTIC &&
    movable.includes(visit.AppointmentReasonId ?? 0) &&
    visit.AppointmentStatusCode !== FIXED &&
    visitKind(visit) !== 'Virtual'
  );
}
