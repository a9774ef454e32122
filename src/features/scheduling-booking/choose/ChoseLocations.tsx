/*
 * Draws the step where a visit gets its hospital, day and time. The hospitals come from the store
 * and are narrowed twice, first to those on offer and then by the applied filters, before they
 * become cards. A change of day is followed by a request for the times alone, whereas a new place
 * goes through the hospital search. A tapped time leads on to the next step, unless the times are
 * too old and have to be loaded again. Filters, the open sheet and the typing of a place are local
 * to the screen; day, place and hospitals are in the store.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { CallCustomerService } from '@/components/core/CallCustomerService';
import { LoadFailure } from '@/components/core/LoadFailure';
import { LRVButton } from '@/components/core/LRVButton';
import { Title } from '@/components/core/Title';
import { useAnnouncedChange } from '@/components/core/useAnnouncement';
import { LRVHospitalListView } from '@/components/hospitals/LRVHospitalListView';
import type { OnTimeSlot } from '@/components/hospitals/slotEntries';
import { usePlaceSearch } from '@/components/hospitals/usePlaceSearch';
import { LocationServiceCard } from '@/components/inputs/LocationServiceCard';
import { LRVCalendar } from '@/components/inputs/LRVCalendar';
import { LRVSearch } from '@/components/inputs/LRVSearch';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { useSheet } from '@/components/overlays/useSheet';
import { WizardHeader } from '@/components/wizard/WizardHeader';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { addDays, formatDate, readDate } from '@/foundation/rules/dates';
import { areSlotsOld, bookingDays } from '@/foundation/rules/slots';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { column } from '@/foundation/theme/column';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo, type RouteParams } from '@/navigation';
import { startTrace } from '@/platform/performance';
import { useAppDispatch, useAppSelector } from '@/store';
import { initFetchHospitals } from '@/store/hospitals/requests';
import type { HospitalRecord } from '@/store/hospitals/types';
import { setSelectedAppointmentDate, setSelectedHospitals } from '@/store/scheduling/slice';
import HospitalDetailOverlayScreen from '../hospitals/HospitalDetailOverlayScreen';
import { LocErrorView } from '../hospitals/LocErrorView';
import { HospitalPlaceholders } from '../shared/HospitalPlaceholders';
import { tellSlotsAreOld } from '../shared/tellSlotsAreOld';
import { useLocationAccess } from '../shared/useLocationAccess';
import { useMoreHospitals } from '../shared/useMoreHospitals';
import { AppointmentTypesSheet } from './AppointmentTypesSheet';
import { DateBar } from './DateBar';
import { applyFilters, filterHospitals, noFilters, startOver, stepToDay } from './filters';
import { FiltersSheet } from './FiltersSheet';
import { SearchRow } from './SearchRow';
import { search, useHospitalSearch } from './useHospitalSearch';
import { useTimeChoice } from './useTimeChoice';
import { ViewMoreContainer } from './ViewMoreContainer';

/** When and where: the hospital, the day and the time of a visit. */
export default function ChoseLocations() {
  const dispatch = useAppDispatch();
  const { params } = useRoute<RouteProp<RouteParams, 'ChoseLocations'>>();
  // True when the route asks to keep the day that is already in the store. Otherwise the reset
  // below goes to today.
  const isDayGiven = Boolean(params?.shouldTrackFocus);
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const isLocated = useAppSelector((state) => state.PERSIST_REDUCER.IS_LOCATION_ENABLED);
  const preferred = useAppSelector((state) => state.HOME_REDUCER.PreferredHospital?.HospitalId);
  const lastVisited = useAppSelector((state) => state.HOME_REDUCER.LastVistedHospital?.HospitalId);
  const hospitals = useAppSelector((state) => state.SCHEDULE_REDUCER.NEAREST_HOSPITALS);
  const visitHospital = useAppSelector((state) => state.SCHEDULE_REDUCER.VISIT_HOSPITAL);
  const hasPosition = useAppSelector((state) => state.SCHEDULE_REDUCER.VISIT_PLACE !== null);
  const date = useAppSelector((state) => state.SCHEDULE_REDUCER.SELECTED_APPOINTMENT_DATE);
  const day = formatDate(readDate(date), 'longWeekdayAndDay');
  useAnnouncedChange(day);
  // The date bar is hidden while this holds, so neither an arrow nor the calendar can change the
  // day in the middle of a search.
  const isSearching = useAppSelector((state) => state.SCHEDULE_REDUCER.isLoading);
  const isLoadingMore = useAppSelector((state) => state.SCHEDULE_REDUCER.viewMoreLoading);

  // Holds the choice still pending in the filter sheet apart from the applied one, and the cards
  // follow only the latter.
  const [filters, setFilters] = useState(noFilters);
  // The callback is the reset that belongs to a search: it starts the filters over and settles the
  // day, so that no leftover choice narrows the new list.
  const { progress, isMoving, placeName, choosePlace, searchAgain } = useHospitalSearch(() => {
    setFilters(startOver);
    const today = formatDate(new Date(), 'isoDay');
    // A given day may have passed meanwhile.
    dispatch(setSelectedAppointmentDate(isDayGiven ? dayBeside(date, 0) : today));
  });
  const showMore = useMoreHospitals(search);
  // With a place already stored, or an appointment being moved, there is no search to repeat, so
  // gaining access leaves the list and the chosen day alone. Otherwise access leads to a new
  // search.
  const enableLocation = useLocationAccess(hasPosition || isMoving ? undefined : searchAgain);
  const { places, searchPlaces, endSearch } = usePlaceSearch('en');
  // While true, the search box takes the place of the whole scrolling page.
  const [isTypingPlace, setIsTypingPlace] = useState(false);
  // Ends the place search as well as the typing, so no suggestions stay behind for the next time
  // the box is opened.
  const stopTyping = () => {
    endSearch();
    setIsTypingPlace(false);
  };

  // One value for all four, so opening a sheet replaces the one before, as when the info button of
  // the filters leads to the appointment types.
  const { sheet, openSheet, closeSheet } = useSheet<'calendar' | 'details' | 'filters' | 'types'>();
  // A signed-in client skips the contact details, which a guest has to give first.
  const { chooseTime, veterinarianSheet } = useTimeChoice(() =>
    goTo(isClient ? 'EverythingLooksOk' : 'ContactInfo'),
  );

  // The function makes the trace start once, during the first render, and not again on later ones.
  // The effect below stops it after that render is on the screen.
  const [trace] = useState(() => startTrace('MakeAppointmentGuest.WhenAndWhere'));
  useEffect(() => {
    trace.stop();
    fireAnalyticEvent(isClient ? 'client_appt_whenwere_step6' : 'Guest_Appt_Whenwhere_Step7');
  }, [trace, isClient]);

  const { applied } = filters;
  const visitId = visitHospital?.HospitalId;
  // Moving an appointment leaves only its own hospital on offer. In any other case the store's
  // array is passed on as it is, so the filtering below is not repeated without need.
  const offered = useMemo(
    () => (isMoving ? hospitals.filter(({ HospitalId }) => HospitalId === visitId) : hospitals),
    [hospitals, isMoving, visitId],
  );
  // The day is an input too, so a new day filters the same hospitals again.
  const filtered = useMemo(() => filterHospitals(offered, applied, date), [offered, applied, date]);
  // The hospital of an appointment that is being moved stays, whatever the filters say.
  const cards = isMoving && filtered.length === 0 ? offered : filtered;

  const showDay = (day: string) => {
    // Stored before the request, which itself carries no day.
    dispatch(setSelectedAppointmentDate(day));
    dispatch(initFetchHospitals({ fetchSlotsAlone: true }));
  };

  const choose: OnTimeSlot = (hospital, ...time) => {
    // Old times are not booked: the client is told, and the same day is loaded again. With 0 days
    // dayBeside only limits the day, so one that has passed meanwhile becomes today.
    if (areSlotsOld(hospital.SlotsLoadedAt)) tellSlotsAreOld(() => showDay(dayBeside(date, 0)));
    else chooseTime(withAllTimes(hospital), ...time);
  };

  const stepDay = (days: number) => {
    fireAnalyticEvent('Guest_Appt_Whenwhere_Changedt');
    setFilters(stepToDay);
    // The step counts from the stored day and stops at the ends of what can be booked, so an arrow
    // cannot lead beyond them.
    showDay(dayBeside(date, days));
  };

  // Stores no day itself, unlike showDay. It starts the filters over, closes the calendar and
  // loads the times.
  const showChosenDay = () => {
    fireAnalyticEvent('Guest_Appt_Whenwhere_Changedt');
    setFilters(startOver);
    closeSheet();
    dispatch(initFetchHospitals({ fetchSlotsAlone: true }));
  };

  /** The hospital with all its times: a card may hold only those that the filters leave. */
  const withAllTimes = (hospital: HospitalRecord) =>
    hospitals.find(({ HospitalId }) => HospitalId === hospital.HospitalId) ?? hospital;

  const requestLocation = () => {
    fireAnalyticEvent('client_appt_step6_enable_loc_services');
    enableLocation();
  };

  // A failed search offers both a retry and the phone. Without a failure the phone number appears
  // only when no card is left, and the button to clear the filters is offered only if hospitals
  // were loaded at all, since otherwise there is nothing that filters could hide.
  const list = () => {
    if (progress === 'loading') return <HospitalPlaceholders withTimes />;
    if (progress === 'failed') {
      return (
        <>
          <LoadFailure what="hospitals" message={NO_LIST} onRetry={searchAgain} />
          <CallCustomerService />
        </>
      );
    }
    return (
      <>
        <View>
          <LRVHospitalListView
            data={cards}
            testId={tID('schedule/whereandwhere/choselocations/locationlist')}
            isLoggedInUser={isClient}
            prefferredID={preferred}
            lastVisitedID={lastVisited}
            onTimeSlotsClick={choose}
            onClickMap={(hospital) => {
              // The details sheet gets no props, so the hospital goes into the store before the
              // sheet opens. It is the one with all its times, not the filtered card.
              dispatch(setSelectedHospitals(withAllTimes(hospital)));
              openSheet('details');
            }}
            onClickInfo={isMoving ? undefined : () => openSheet('types')}
            onClickDate={showDay}
            onRetry={() => dispatch(initFetchHospitals({ fetchSlotsAlone: true }))}
          />
        </View>
        {isLoadingMore && <HospitalPlaceholders withTimes />}
        <ViewMoreContainer data={cards} viewMore={showMore}>
          {hospitals.length > 0 && (
            <LRVButton
              type="borderOnlyShadowOrange"
              title={CommonTexts.CLEAR_FILTERS}
              height={41}
              onPress={() => setFilters(noFilters)}
            />
          )}
        </ViewMoreContainer>
        {!isMoving && !isLocated && cards.length <= 1 && (
          <LocationServiceCard
            topZero
            title={CommonTexts.FIND_NEAR_BY_LOCATION}
            buttonTxt={CommonTexts.ENABLE_LOCATION_SERVICE}
            onClick={requestLocation}
          />
        )}
        {cards.length === 0 && <CallCustomerService />}
      </>
    );
  };

  // The hint to enable location has two forms that never show together: a line above the list when
  // there is more than one card, and a card below the list when there is one or none.
  return (
    <View style={styles.screen}>
      <WizardHeader
        step="ChoseLocations"
        testID="schedule/whenandwhere/choselocations/header"
        testIDEnd="-btn"
        closeHint="Tap here to close"
      />
      {isTypingPlace ? (
        <View style={styles.typing}>
          <LRVSearch
            autoFocus
            showBack
            placeholder={placeName || CommonTexts.ENTER_SEARCH_LOCATION}
            searchType="google_auto_complete"
            resultData={places}
            testID={tID('schedule/filter/search')}
            onSearch={searchPlaces}
            onSelect={(place) => {
              // Leaves the search box first, so the page is back in view while the hospitals
              // around the place are looked up.
              stopTyping();
              choosePlace(place);
            }}
            onPressBack={stopTyping}
          />
        </View>
      ) : (
        <ScrollContainerView>
          <View style={styles.page}>
            <SearchRow
              placeName={isMoving ? cityOf(visitHospital) : placeName}
              isLoading={isSearching || isLoadingMore}
              isPlaceFixed={isMoving}
              isFiltered={filters.isMarked}
              onSearch={() => setIsTypingPlace(true)}
              onFilter={() => openSheet('filters')}
            />
            {!isLocated && cards.length > 1 && <LocErrorView onPress={requestLocation} />}
            <Title size={18}>{day}</Title>
            {list()}
          </View>
        </ScrollContainerView>
      )}
      {!isSearching && (
        <DateBar
          date={date}
          onStep={stepDay}
          onOpenCalendar={() => {
            // Only the opening is reported here; the change of day is reported when a day is
            // chosen.
            fireAnalyticEvent('Guest_Appt_Whenwhere_Viewdt');
            openSheet('calendar');
          }}
        />
      )}

      <LRVBottomSheet
        visible={sheet === 'calendar'}
        isShowHomeIndicator
        openDropSheetCallout="Calendar Dropsheet"
        backDrop={closeSheet}
      >
        <LRVCalendar onPressDay={showChosenDay} />
      </LRVBottomSheet>
      <LRVBottomSheet
        visible={sheet === 'details'}
        title="Hospital details"
        isShowHomeIndicator
        // A swipe down scrolls the details, and leaves the sheet open.
        onSwipeDownStatus
        backDrop={closeSheet}
      >
        <HospitalDetailOverlayScreen />
      </LRVBottomSheet>
      {sheet === 'filters' && (
        <FiltersSheet
          choice={filters.pending}
          onChoose={(pending) => setFilters({ ...filters, pending })}
          onApply={() => {
            // Only now does the pending choice reach the cards. Closing the sheet by its backdrop
            // leaves the applied filters as they were.
            closeSheet();
            setFilters(applyFilters);
          }}
          onClear={() => {
            closeSheet();
            setFilters(noFilters);
          }}
          onInfo={() => openSheet('types')}
          onClose={closeSheet}
        />
      )}
      {sheet === 'types' && <AppointmentTypesSheet onClose={closeSheet} />}
      {veterinarianSheet}
    </View>
  );
}

/**
 * Missing parts are dropped together with their comma: a city and a state give "Sacramento, CA", a
 * city alone gives "Sacramento", and no hospital gives an empty text.
 */
const cityOf = (hospital: HospitalRecord | null) =>
  [hospital?.City, hospital?.State].filter(Boolean).join(', ');

/**
 * Defined below the component that uses it, which works because it is read only when the component
 * renders, after the module has loaded.
 */
const NO_LIST = 'We couldn’t load the hospitals.';

/** The day so many days away, or the nearest that can be booked. */
function dayBeside(date: string, days: number) {
  const today = new Date();
  // The days are compared as texts. That works because the ISO form puts year, month and day in
  // this order with fixed widths, so the order of the texts is the order of the days.
  const first = formatDate(today, 'isoDay');
  const last = formatDate(addDays(today, bookingDays), 'isoDay');
  // A date that cannot be read counts as today. For example, from a day five days ahead, a step of
  // -7 lands two days before today, and the next line returns today instead.
  const day = formatDate(addDays(readDate(date) ?? today, days), 'isoDay');
  if (day < first) return first;
  // The last day is included: exactly bookingDays from today is still returned, and one day more
  // falls back to it.
  return day > last ? last : day;
}

/**
 * The screen fills the height, which gives the scrolling page the room above the date bar.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theme.colors.background.secondary },
  typing: { flex: 1, padding: 20 },
  page: { ...column, gap: 12, padding: 20, paddingBottom: 24 },
});
