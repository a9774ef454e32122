/*
 * Shows one past visit of a pet, either as an invoice or as a record with lab results, medicines,
 * vaccinations and documents. The route's parameters choose the form and tell `useVisit` what to
 * request; the answer stays in component state and goes from there to the sections, while the pet
 * comes from the store. `useVisitPapers` gets both, and its progress decides which button the
 * header shows. Until a visit is there, the page shows a placeholder, or a retry after a failed
 * load.
 */
import {
  useNavigation,
  useRoute,
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
} from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { VisitHospital } from '@/components/appointments/VisitHospital';
import { IconAssets } from '@/components/assets';
import { LoadFailure } from '@/components/core/LoadFailure';
import { useFresh } from '@/components/core/useFresh';
import { useLoad } from '@/components/core/useLoad';
import { NoDataSheet } from '@/components/records/NoDataSheet';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { tID } from '@/foundation/theme/scaling';
import { useHeaderAction, useOpenPetPage, type RouteParams } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { initGetInvoiceDetails } from '@/store/records/requests';
import type { VisitSummary } from '@/store/records/types';
import { InvoiceView } from '../invoice/InvoiceView';
import { DashboardButton } from '../sections/DashboardButton';
import { Documents } from '../sections/Documents';
import { LabResults } from '../sections/LabResults';
import { Medications } from '../sections/Medications';
import type { PageWords } from '../sections/sections';
import { useVisitPapers } from '../sections/useVisitPapers';
import { Vaccinations } from '../sections/Vaccinations';
import { VisitedPet } from '../sections/VisitedPet';
import { LoadingVisit, VisitFacts } from '../sections/VisitFacts';
import { VisitPage } from '../sections/VisitPage';

const testID = tID('visitdetails/header');

/** A past visit of a pet: what was done and found, or what it cost. */
export default function VisitDetails() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { params } = useRoute<RouteProp<RouteParams, 'VisitDetails'>>();
  const { isInvoice, isFromPetRecords } = params ?? {};
  const openPetPage = useOpenPetPage();
  const pet = useAppSelector((state) => state.HOME_REDUCER.PetItem);
  const { visit, progress, load } = useVisit(params);

  const papers = useVisitPapers({ pet, visit, place: 'header' });
  const isDownloading = papers.progressOf('Invoice') === 'running';
  const download = {
    icon: IconAssets.ic_download_icon,
    label: 'Download',
    hint: 'Tap to Download invoice details',
    goTo: () => void papers.download('Invoice'),
  };
  // Takes the place of `download` while the invoice is being fetched, so the header then holds no
  // handler that would start a second download. `as const` keeps `goTo` the literal 'ignore'
  // instead of widening it to string.
  const downloading = {
    icon: IconAssets.ic_loader,
    label: 'Invoice download in progress',
    goTo: 'ignore',
  } as const;

  // The right button needs both an invoice page and a loaded visit; until then it is undefined.
  useHeaderAction({
    left: {
      icon: IconAssets.ic_blue_back_arrow,
      goTo: 'back',
      testId: `${testID}/header/left-btn`,
      label: 'Go back',
      hint: 'Returns to previous screen',
    },
    right:
      isInvoice && visit
        ? { ...(isDownloading ? downloading : download), testId: `${testID}/header/right-btn` }
        : undefined,
  });

  // A layout effect runs before the screen is painted, so the title doesn't visibly change after
  // the page appears.
  useLayoutEffect(() => {
    const isRecord = !isInvoice && isFromPetRecords;
    // Only a page that is no invoice and was opened from the pet's records is a 'Past
    // appointment'; with neither flag set the title is 'Invoice details'.
    navigation.setOptions({ title: isRecord ? 'Past appointment' : 'Invoice details' });
  }, [navigation, isInvoice, isFromPetRecords]);

  // A failure replaces the facts only while no visit is held: if a later load fails, the loaded
  // visit stays on screen. `InvoiceView` is rendered even while `visit` is null, whereas the
  // record sections wait for both pet and visit.
  return (
    <VisitPage testID={testID}>
      <VisitedPet pet={pet} testID={testID} />
      {!visit && progress === 'failed' ? (
        <LoadFailure what="visit" message="We couldn’t load this visit." onRetry={load} />
      ) : (
        <>
          {visit ? <PlaceAndFacts visit={visit} /> : <LoadingVisit testID={testID} />}
          {isInvoice && <InvoiceView pet={pet} visit={visit} testID={testID} />}
        </>
      )}
      {!isInvoice && pet && visit && (
        <>
          <LabResults pet={pet} visit={visit} words={words} />
          <Medications pet={pet} visit={visit} words={words} />
          <Vaccinations pet={pet} visit={visit} words={words} />
          <Documents pet={pet} visit={visit} words={words} />
          <DashboardButton
            testID={`${testID} /continue-btn`}
            onPress={() => openPetPage('PetDetailsScreen')}
          />
        </>
      )}
      <NoDataSheet {...papers.noData} />
    </VisitPage>
  );
}

/** Loads the visit and keeps it for this page, for another page may show another visit meanwhile. */
function useVisit({ petId, invoiceId, shownTag }: Partial<RouteParams['VisitDetails']> = {}) {
  const dispatch = useAppDispatch();
  const clientId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.ClientGuid);
  const [visit, setVisit] = useState<VisitSummary | null>(null);
  const [progress, load] = useLoad((onLoaded, onFail) => {
    const onSuccess = (answer: VisitSummary) => {
      setVisit(answer);
      // `visit` is the value from the render that made this callback, and `setVisit` doesn't
      // change it: the first answer still sees null and reports the view. Without a `shownTag`
      // nothing is reported.
      if (!visit) fireAnalyticEvent(shownTag);
      onLoaded();
    };
    dispatch(initGetInvoiceDetails({ clientId, patientId: petId, invoiceId, onSuccess, onFail }));
  });

  useFresh(load, visit === null);
  return { visit, progress, load };
}

/**
 * Without a hospital only the facts are shown. `time` is passed on only along with a date, while
 * `copiedTime` doesn't depend on one: '10:30 AM' becomes '10:30 a.m.'.
 */
function PlaceAndFacts({ visit }: { visit: VisitSummary }) {
  const { Location: hospital, VisitDate, VisitTime } = visit;
  return (
    <>
      {hospital && (
        <VisitHospital
          hospital={hospital}
          distance={hospital.DistanceFromDeviceLocation}
          titleTestID={`${testID}/location-title-lbl`}
        />
      )}
      <VisitFacts
        date={VisitDate}
        time={VisitDate && VisitTime}
        copiedTime={VisitTime?.replace('AM', 'a.m.').replace('PM', 'p.m.')}
        doctor={visit.DoctorName}
        reason={visit.AppointmentTypeText}
        testID={testID}
      />
    </>
  );
}

/**
 * The component above reads this only when it renders, after the whole module has run, so it may
 * stand below.
 */
const words: PageWords = {
  testID,
  medications: 'medications',
  vaccinations: 'Vaccinations',
  labHint: 'Tap to navigate to details screen',
  rowHint: 'Tap to navigate to detail screen',
  documentHint: 'Tap to download',
  documents: [
    { title: 'Invoice', link: 'Invoice', tags: [] },
    {
      title: 'Visit summary',
      link: 'visitsummary',
      tags: ['Pet_Record_VisitSummary_Download', 'Pet_Record_Invoice_Download'],
    },
    { title: 'Exam & outpatient therapy report', link: 'examandoutpatient', tags: [] },
  ],
};
