import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { useLowerEdge } from '@/components/containers/useLowerEdge';
import { useLoad } from '@/components/core/useLoad';
import { LRVLocationListView } from '@/components/hospitals/LRVLocationListView';
import { openHospital } from '@/components/hospitals/openHospital';
import { usePlaceSearch } from '@/components/hospitals/usePlaceSearch';
import { LocationServiceCard } from '@/components/inputs/LocationServiceCard';
import { LRVSearch } from '@/components/inputs/LRVSearch';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { HomeTexts } from '@/foundation/tables/texts/HomeTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useHeaderAction, type RouteParams } from '@/navigation';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { setDeviceLocationStatus } from '@/store/app/persistSlice';
import { locatePlace, type Place } from '@/store/hospitals/places';
import { initFetchHospitals } from '@/store/hospitals/requests';
import { PAGE_LENGTH } from '@/store/hospitals/searchHospitals';
import type { HospitalRecord } from '@/store/hospitals/types';
import { setCurrentLocation } from '@/store/scheduling/slice';
import { findDevice } from '../shared/findDevice';
import { HospitalPlaceholders } from '../shared/HospitalPlaceholders';
import { MoreHospitalsButton } from '../shared/MoreHospitalsButton';
import { useLocationAccess } from '../shared/useLocationAccess';
import { useMoreHospitals } from '../shared/useMoreHospitals';
import { LocErrorView } from './LocErrorView';
import { SearchResultFailed } from './SearchResultFailed';

const search = { screenName: 'FindNearByLocation', filter: false } as const;

/** The hospitals near the device, or near a place that the user searches for. */
export default function FindNearByLocation() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { params } = useRoute<RouteProp<RouteParams, 'FindNearByLocation'>>();
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const preferred = useAppSelector((state) => state.HOME_REDUCER.PreferredHospital?.HospitalId);
  const lastVisited = useAppSelector((state) => state.HOME_REDUCER.LastVistedHospital?.HospitalId);
  const hospitals = useAppSelector((state) => state.SCHEDULE_REDUCER.NEAREST_HOSPITALS);
  const isSearching = useAppSelector((state) => state.SCHEDULE_REDUCER.isLoading);
  const { places, searchPlaces, endSearch } = usePlaceSearch();
  const showMore = useMoreHospitals(search);
  const paddingBottom = useLowerEdge();

  /** The place that the user has searched for. Without one the device's surroundings are shown. */
  const [place, setPlace] = useState<Place>();
  const isAllowed = useAppSelector((state) => state.PERSIST_REDUCER.IS_LOCATION_ENABLED);
  /** Whether the last search around the device has found it: a phone that may tell where it is can fail to. */
  const [isLocated, setIsLocated] = useState(
    () => store.getState().SCHEDULE_REDUCER.CURRENT_LOCATION !== null,
  );
  const isDeviceHidden = !isAllowed || (!place && !isLocated);
  /** The place of the last search, and the first hospital that it has found. */
  const listed = useRef<{ place?: Place; first?: HospitalRecord }>(undefined);

  const [progress, loadHospitals] = useLoad(async (onListed, onFailed, isCurrent) => {
    const goOnWithout = () => {
      setIsLocated(false);
      onListed();
    };
    const position = place ? await locatePlace(place.id) : await findDevice(goOnWithout);
    if (!isCurrent() || !navigation.isFocused()) return;
    if (!place) {
      setIsLocated(Boolean(position));
      dispatch(setDeviceLocationStatus(Boolean(position)));
    }
    // While nobody knows where the device is, the hospitals that the app has stay.
    if (!position) return place ? onFailed() : onListed();
    dispatch(setCurrentLocation(position));
    const onSuccess = () => {
      listed.current = { place, first: firstHospital() };
      onListed();
    };
    dispatch(initFetchHospitals({ ...search, onSuccess, onFailed }));
  }, place?.id);
  const enableLocation = useLocationAccess(place ? undefined : loadHospitals);

  useHeaderAction({
    left: {
      icon: IconAssets.ic_blue_back_arrow,
      goTo: 'back',
      testId: tID('findnearbylocation/header/left-btn'),
    },
    right: {
      icon: IconAssets.close,
      goTo: 'back',
      testId: tID('findnearbylocation/header/right-btn'),
      label: 'Close',
      hint: 'Tap here to close',
    },
  });

  useEffect(() => {
    if (isFocused) fireAnalyticEvent(isClient ? 'View_Locations' : 'Guest_Appt_Locationsearch');
  }, [isFocused, isClient]);

  useEffect(() => {
    if (!isFocused) return;
    // The list stays while the user looks at one of its hospitals, unless a booking has stored its own list.
    const { current: last } = listed;
    const isListed = last && last.place === place && last.first === firstHospital();
    if (!isListed) loadHospitals();
  }, [isFocused, place, loadHospitals]);

  const openDetails = (hospital: HospitalRecord) =>
    openHospital(hospital, {
      referer: params?.referer ? 'loggedInUser' : '',
      navigateTo: params?.navigateTo,
    });

  const body = () => {
    if (progress === 'failed') return <SearchResultFailed onRetry={loadHospitals} />;
    // A phone that takes long to find itself has the page go on; the search follows.
    const isAwaited = isSearching && hospitals.length === 0;
    if (progress === 'loading' || isAwaited) return <HospitalPlaceholders />;
    if (hospitals.length === 0) {
      return (
        <>
          {isDeviceHidden && (
            <LocationServiceCard
              topZero
              title={HomeTexts.FIND_NEAR_BY_LOCATION}
              buttonTxt={HomeTexts.ENABLE_LOCATION_SERVICE}
              onClick={enableLocation}
            />
          )}
          {place && <SearchResultFailed {...nothingNearPlace} />}
          {!place && !isDeviceHidden && <SearchResultFailed />}
        </>
      );
    }
    return (
      <>
        {isDeviceHidden && <LocErrorView onPress={enableLocation} />}
        <LRVLocationListView
          data={hospitals}
          testId="schedule/whereandwhere/choselocations/locationlist"
          isLoggedInUser={isClient}
          prefferredID={preferred}
          lastVisitedID={lastVisited}
          onClick={openDetails}
        />
        {hospitals.length >= PAGE_LENGTH && (
          <MoreHospitalsButton
            accessibilityHint="Tap to show more locations."
            testID={tID('socialnetwork}')}
            onPress={showMore}
          />
        )}
      </>
    );
  };

  return (
    <View style={styles.screen}>
      <LRVSearch
        placeholder={HomeTexts.ENTER_SEARCH_LOCATION}
        searchType="get_nearest_hospitals"
        resultData={places}
        testID={tID('findnearby/searchbtn')}
        onSearch={searchPlaces}
        onSelect={(chosen) => {
          endSearch();
          setPlace(chosen);
        }}
      />
      <ScrollContainerView style={styles.list}>
        <View style={[styles.body, { paddingBottom }]}>{body()}</View>
      </ScrollContainerView>
    </View>
  );
}

const firstHospital = () => store.getState().SCHEDULE_REDUCER.NEAREST_HOSPITALS.at(0);

const nothingNearPlace = { title: 'Whoops!', message: HomeTexts.MILES_MORE };

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    paddingTop: 12,
    paddingHorizontal: 20,
    backgroundColor: Theme.colors.background.secondary,
  },
  list: { flex: 1 },
  body: { gap: 12, paddingTop: 14 },
});
