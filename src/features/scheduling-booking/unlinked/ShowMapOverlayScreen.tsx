import { useCallback, useState } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { CallCustomerService } from '@/components/core/CallCustomerService';
import { Icon } from '@/components/core/Icon';
import { HospitalMap } from '@/components/hospitals/HospitalMap';
import { useSheet } from '@/components/overlays/useSheet';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TouchableView } from '@/foundation/primitives';
import { formatDate, readDate } from '@/foundation/rules/dates';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goBack, goTo } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { initFetchHospitals } from '@/store/hospitals/requests';
import {
  setSelectedAppointmentDate,
  setSelectedHospitals,
  setSelectedSlot,
} from '@/store/scheduling/slice';
import { EMPTY_SLOT } from '@/store/scheduling/state';
import { AppointmentTypesSheet } from '../choose/AppointmentTypesSheet';
import { SearchPill } from '../choose/SearchPill';
import { useHospitalSearch } from '../choose/useHospitalSearch';
import { useTimeChoice } from '../choose/useTimeChoice';
import { useLocationAccess } from '../shared/useLocationAccess';
import { ChosenTime } from './ChosenTime';
import { HospitalPages } from './HospitalPages';
import { LocationPanel } from './LocationPanel';
import { SnapBottomSheet } from './SnapBottomSheet';

/** The nearest hospitals with their free times, each with its place on the map. */
export default function ShowMapOverlayScreen() {
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const found = useAppSelector((state) => state.SCHEDULE_REDUCER.NEAREST_HOSPITALS);
  const hasPosition = useAppSelector((state) => state.SCHEDULE_REDUCER.VISIT_PLACE !== null);
  const date = useAppSelector((state) => state.SCHEDULE_REDUCER.SELECTED_APPOINTMENT_DATE);
  const isChosen = useAppSelector(
    (state) => state.SCHEDULE_REDUCER.SELECTED_SLOT.AppointmentDisplayTime !== '',
  );

  const report = useCallback(
    () => fireAnalyticEvent(isClient ? 'client_appt_whenwere_step6' : 'guest_appt_whenwhere_step7'),
    [isClient],
  );
  const { progress, isMoving, placeName, searchAgain } = useHospitalSearch(report);
  const enableLocation = useLocationAccess(hasPosition || isMoving ? undefined : searchAgain);
  const { chooseTime, veterinarianSheet } = useTimeChoice();
  const [isLocationIgnored, setIsLocationIgnored] = useState(false);
  const [isRaised, setIsRaised] = useState(false);
  const { sheet, openSheet, closeSheet } = useSheet<'types'>();
  const [page, setPage] = useState(0);

  const isLoading = progress === 'loading';
  const hospitals = found.slice(0, 6);
  const inView = hospitals[page] ?? hospitals[0];
  // The map stays where it is while there is no hospital to show.
  const [onMap, setOnMap] = useState(inView);
  if (inView && inView !== onMap) setOnMap(inView);

  const showDay = (day: string) => {
    dispatch(setSelectedAppointmentDate(day));
    dispatch(setSelectedSlot(EMPTY_SLOT));
    dispatch(initFetchHospitals({ fetchSlotsAlone: true }));
  };

  return (
    <SafeAreaContainerView flex={1} bg={Theme.colors.background.secondary}>
      <View style={styles.top}>
        <SearchPill
          text={placeName || 'Enter your location'}
          isPlaceholder={!placeName}
          isFixed={isMoving}
          icon={IconAssets.location_Pin}
          iconTestID={tID(`${ID}/search-location-icon`)}
          accessibilityHint="Tap here to search for zip or city/state"
          testID={tID(`${ID}/search`)}
          onPress={() => goTo('Filter')}
        />
        <View style={styles.date}>
          <SearchPill
            text={formatDate(readDate(date), 'shortDayOfYear')}
            icon={IconAssets.ic_calendar_small}
            iconTestID={tID(`${ID}/calendar-icon`)}
            accessibilityHint="Tap to choose another day"
            testID={tID(`${ID}/calendar`)}
            onPress={() => goTo('CalendarOverlayScreen')}
          />
        </View>
      </View>
      {isLoading && (
        <ActivityIndicator accessibilityLabel="Loading" color={Theme.colors.background.orange} />
      )}
      {!hasPosition && !isLoading && !isMoving && !isLocationIgnored && (
        <LocationPanel onIgnore={() => setIsLocationIgnored(true)} onSettings={enableLocation} />
      )}
      <View style={styles.rest}>
        {onMap && (
          <View style={styles.map}>
            <HospitalMap
              hospital={onMap}
              height="100%"
              accessibilityLabel={`Map showing ${onMap.HospitalName}`}
            />
          </View>
        )}
        {hospitals.length > 0 && (
          <SnapBottomSheet
            snapPoints={[LOW_SHEET, 0.9 * height]}
            isRaised={isRaised}
            onChange={setIsRaised}
          >
            <HospitalPages
              hospitals={hospitals}
              isRaised={isRaised}
              onTurn={setPage}
              onTimeSlotsClick={chooseTime}
              onClickDate={showDay}
              onClickInfo={() => openSheet('types')}
              onClickMap={(hospital) => {
                dispatch(setSelectedHospitals(hospital));
                goTo('HospitalDetailOverlayScreen');
              }}
            />
          </SnapBottomSheet>
        )}
        {hospitals.length === 0 && !isLoading && (
          <View style={styles.nothing}>
            <CallCustomerService />
          </View>
        )}
        {!isRaised && (
          <TouchableView
            accessibilityRole="button"
            accessibilityLabel="Close"
            accessibilityHint="Tap here to close"
            testID={tID(`${CLOSE_ID}-btn`)}
            style={styles.close}
            onPress={goBack}
          >
            <Icon
              source={IconAssets.close}
              size={20}
              accessible={false}
              testID={tID(`${CLOSE_ID}-icon`)}
            />
          </TouchableView>
        )}
      </View>
      {isChosen && (
        <ChosenTime clientStep={[4, 6]} testID="schedule/whenandwhere/ShowMapOverlayScreen/next" />
      )}
      {sheet === 'types' && <AppointmentTypesSheet onClose={closeSheet} />}
      {veterinarianSheet}
    </SafeAreaContainerView>
  );
}

const ID = 'schedule/whenandwhere/showMapOverlayScreen';
const CLOSE_ID = 'schedule/whereandwhere/showMapOverlayScreen/close';
const LOW_SHEET = 220;

const styles = StyleSheet.create({
  top: { flexDirection: 'row', gap: 8, paddingVertical: 8, paddingHorizontal: 16 },
  date: { width: 120 },
  rest: { flex: 1, backgroundColor: Theme.colors.common.shadowBlue },
  // The pin, in its middle, stays in sight above the cards.
  map: { position: 'absolute', top: 0, left: 0, right: 0, bottom: LOW_SHEET - 60 },
  nothing: { padding: 20, paddingTop: 64 },
  close: {
    position: 'absolute',
    top: 12,
    right: 12,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: Theme.colors.background.secondary,
  },
});
