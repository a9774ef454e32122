/*
 * Shows one past appointment, handed over in the route's params, and loads what was done there.
 * Date, time, reason and the kind of visit come from the appointment itself, so they are drawn
 * even if the load fails; doctor, hospital, lab results, medications and vaccines come from the
 * loaded visit. The pet is put together from the store's list and the appointment. Those results
 * go as one set of props to the sections, and `load` serves both the first load and the retry.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { VisitHospital } from '@/components/appointments/VisitHospital';
import { VisitKindRow } from '@/components/appointments/VisitKindRow';
import { VisitNotes } from '@/components/appointments/VisitNotes';
import { IconAssets } from '@/components/assets';
import { LoadFailure } from '@/components/core/LoadFailure';
import { useFresh } from '@/components/core/useFresh';
import { useLoad } from '@/components/core/useLoad';
import { openPet } from '@/components/pets/openPet';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { visitKind } from '@/foundation/rules/appointments';
import { useHeaderAction, type RouteParams } from '@/navigation';
import { store, useAppDispatch, useAppSelector } from '@/store';
import type { PastAppointment } from '@/store/appointments/types';
import type { PetItem } from '@/store/home/types';
import type { VisitSummary } from '@/store/records/types';
import { initGetHistoryPetVisit } from '@/store/visits/requests';
import { DashboardButton } from '../sections/DashboardButton';
import { Documents } from '../sections/Documents';
import { LabResults } from '../sections/LabResults';
import { Medications } from '../sections/Medications';
import type { PageWords } from '../sections/sections';
import { Vaccinations } from '../sections/Vaccinations';
import { VisitedPet } from '../sections/VisitedPet';
import { LoadingVisit, VisitFacts } from '../sections/VisitFacts';
import { VisitPage } from '../sections/VisitPage';

const testID = 'PastAppointmentDetails';

/** A visit from the list of all pets' past appointments. */
export default function PastAppointmentDetails() {
  const { params } = useRoute<RouteProp<RouteParams, 'PastAppointmentDetails'>>();
  const appointment = params?.historyItem;

  useHeaderAction({
    left: {
      icon: IconAssets.ic_blue_back_arrow,
      goTo: 'back',
      testId: `${testID}/header/left-btn`,
      label: 'Go back',
      hint: 'Returns to previous screen',
    },
  });

  // Reports the page when it mounts, and again when the screen is given other params without being
  // mounted anew.
  useEffect(() => {
    fireAnalyticEvent('Past_Appointment_Details');
  }, [params]);

  // The inner component's hooks need an appointment, so the check stands out here. Without one the
  // screen draws nothing.
  return appointment ? <Appointment appointment={appointment} /> : null;
}

/** The list has told when and why the appointment was; what was done there is loaded. */
function Appointment({ appointment }: { appointment: PastAppointment }) {
  const { ClientComments: notes } = appointment;
  const { pet, isListed } = useVisitedPet(appointment);
  const { visit, progress, load } = useVisit(appointment);
  // The same props for each section below, so that labs, medications, vaccines and documents agree
  // on pet and visit.
  const section = { pet, visit, words };

  // The pet is known already, yet null is passed so that its part shows a placeholder along with
  // the rest of the page.
  if (progress === 'loading') {
    return (
      <VisitPage testID={testID}>
        <VisitedPet pet={null} testID={testID} />
        <LoadingVisit testID={testID} />
      </VisitPage>
    );
  }
  // Drawn after success and failure alike. After a failure `visit` holds no more than the invoice
  // id, so hospital and doctor are left out and `LoadFailure` takes the place of the three
  // sections. Documents stay, because their download can start from the invoice id that the list
  // knew.
  return (
    <VisitPage testID={testID}>
      <VisitedPet pet={pet} testID={testID} />
      {visit.Location && (
        <VisitHospital
          hospital={visit.Location}
          distance={visit.Location.DistanceFromDeviceLocation}
          eventTagName="Past_Appointment_Preferred_Location"
          titleTestID={`${testID}/location-title-lbl`}
        />
      )}
      <VisitFacts
        date={appointment.AppointmentDateFormatedString}
        time={appointment.AppointmentTimeFormatedString}
        doctor={visit.DoctorName}
        kind={
          visitKind(appointment) !== 'Virtual' && (
            <VisitKindRow
              visit={appointment}
              accessibilityLabel={`Type of visit.  ${visitKind(appointment)}`}
              infoTestID={`${testID}/app-details-toggleHide-img`}
              closeTestID="continueButton-btn"
            />
          )
        }
        reason={appointment.ParentReason}
        testID={testID}
      >
        {!!notes && (
          <VisitNotes
            notes={notes}
            iconLabel="Appointment icon"
            iconTestID={`${testID}/app-details-appointment-icon`}
            testID={`${testID}/app-details-ClientComments`}
          />
        )}
      </VisitFacts>
      {progress === 'failed' ? (
        <LoadFailure
          what="visit"
          message="We couldn’t load what was done at this appointment."
          onRetry={load}
        />
      ) : (
        <>
          <LabResults {...section} />
          <Medications {...section} />
          <Vaccinations {...section} />
        </>
      )}
      <Documents {...section} />
      {isListed && (
        <DashboardButton
          testID={`${testID}/continue-btn`}
          onPress={() => openPet(pet.PatientGuid)}
        />
      )}
    </VisitPage>
  );
}

/** The pet of an appointment. When the client no longer has it, only the appointment knows its name. */
function useVisitedPet({ PatientId, PatientName, PetImageUrl }: PastAppointment) {
  // Gives the stored pet itself, not a copy, so the selector's result changes only when that pet
  // does. It is undefined if no id matches.
  const listed = useAppSelector((state) =>
    state.HOME_REDUCER.AllPetList.find(({ PatientGuid }) => PatientGuid === PatientId),
  );
  // The order of the keys decides. A listed pet overrides the id and the picture taken from the
  // appointment, but `Name` stands after the spread, so the appointment's name wins, then the
  // listed one, then an empty text. An unlisted pet with `PatientId` 'gone' and `PatientName`
  // 'Rex' becomes `PatientGuid` 'gone' and `Name` 'Rex'.
  const pet: PetItem = {
    PatientGuid: PatientId ?? '',
    ProfileImageUrl: PetImageUrl,
    ...listed,
    Name: PatientName || listed?.Name || '',
  };
  // Decides whether the button to the dashboard is drawn: without a listed pet there is none.
  return { pet, isListed: listed !== undefined };
}

/** What was done at the appointment; nothing while that is unknown. */
function useVisit({ PatientId: patientId, InvoiceId: invoiceId }: PastAppointment) {
  const dispatch = useAppDispatch();
  const clientId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.ClientGuid);
  // Kept by the page, for the store holds only one: another tab may open another appointment.
  const [visit, setVisit] = useState<Partial<VisitSummary>>();

  const [progress, load] = useLoad((onSuccess, onFailed) => {
    // Without an invoice nobody came, or nothing was done.
    if (!invoiceId) return onSuccess();
    // Copies the visit out of the store as soon as the request reports success, and before the
    // load counts as done. `getState` reads the value of that moment, where a selector would give
    // the one from the last render.
    const keep = () => {
      setVisit(store.getState().MY_SCHEDULE_REDUCER.historyPetVisit);
      onSuccess();
    };
    dispatch(initGetHistoryPetVisit({ clientId, patientId, invoiceId, onSuccess: keep, onFailed }));
  });
  useFresh(load, !visit);

  // The appointment's invoice id comes first and a loaded visit may override it, so it is there
  // even when nothing was loaded; null turns into undefined to fit the type. Once a visit is kept,
  // `progress` stays 'loaded', so a later load neither brings back the placeholders nor hides the
  // visit behind a failure.
  return {
    visit: { InvoiceId: invoiceId ?? undefined, ...visit },
    progress: visit ? 'loaded' : progress,
    load,
  };
}

/**
 * The order of `documents` is the order of the rows, and their position ends up in the test ids:
 * Invoice is 0, Visit summary 1, the report 2. `link` both ends the file's name and decides how
 * the paper is looked up. There is no `rowHint`, so the rows of medications and vaccines are given
 * none.
 */
const words: PageWords = {
  testID,
  medications: 'Prescribed medications Button',
  vaccinations: 'Vaccinations administered. Button.',
  labHint: 'Tap to navigate to details',
  documentHint: 'Download PDF.',
  documents: [
    { title: 'Invoice', link: 'invoice', tags: ['Pet_Record_Invoice_Download'] },
    { title: 'Visit summary', link: 'visitsummary', tags: ['Pet_Record_VisitSummary_Download'] },
    {
      title: 'Exam & outpatient therapy report',
      link: 'examandoutpatient',
      tags: ['Past_Appointment_Otr_Download'],
    },
  ],
};
