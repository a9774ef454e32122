import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useReducer, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { LRVLocationListView } from '@/components/hospitals/LRVLocationListView';
import { usePlaceSearch } from '@/components/hospitals/usePlaceSearch';
import { LocationServiceCard } from '@/components/inputs/LocationServiceCard';
import { LRVSearch } from '@/components/inputs/LRVSearch';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { HomeTexts } from '@/foundation/tables/texts/HomeTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo, useHeaderAction, type RouteParams } from '@/navigation';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { setDeviceLocationStatus } from '@/store/app/persistSlice';
import { locatePlace, type Place } from '@/store/hospitals/places';
import { initFetchHospitals } from '@/store/hospitals/requests';
import type { HospitalRecord, Position } from '@/store/hospitals/types';
import { setCurrentLocation, setSelectedHospitals } from '@/store/scheduling/slice';
import { findDevice } from '../findDevice';
import { HospitalPlaceholders } from '../HospitalPlaceholders';
import { MoreHospitalsButton } from '../MoreHospitalsButton';
import { useLocationAccess } from '../useLocationAccess';
import { useMoreHospitals } from '../useMoreHospitals';
import { LocErrorView } from './LocErrorView';
import { SearchResultFailed } from './SearchResultFailed';

const search = { screenName: 'FindNearByLocation', filter: false } as const;

/** The hospitals near the device, or near a place that the user searches for. */
export default function FindNearByLocation() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { params } = useRoute<RouteProp<RouteParams, 'FindNearByLocation'>>();
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const preferred = useAppSelector((state) => state.HOME_REDUCER.PreferredHospital?.HospitalId);
  const lastVisited = useAppSelector((state) => state.HOME_REDUCER.LastVistedHospital?.HospitalId);
  const hospitals = useAppSelector((state) => state.SCHEDULE_REDUCER.NEAREST_HOSPITALS);
  const isSearching = useAppSelector((state) => state.SCHEDULE_REDUCER.isLoading);
  const { places, searchPlaces } = usePlaceSearch();
  const showMore = useMoreHospitals(search);

  /** Without one the device's surroundings are shown. */
  const [place, setPlace] = useState<Place>();
  /** Who comes back from a hospital's page keeps the list until the refreshed one is here. */
  const [work, setWork] = useState<'locating' | 'refreshing'>();
  const [isDeviceHidden, setIsDeviceHidden] = useState(
    () => store.getState().SCHEDULE_REDUCER.CURRENT_LOCATION === null,
  );
  const [isFailed, setIsFailed] = useState(false);
  const [attempt, searchAgain] = useReducer((count: number) => count + 1, 0);
  const enableLocation = useLocationAccess(isDeviceHidden && !place, searchAgain);
  /** What the listed hospitals were searched around. */
  const listed = useRef<{ place?: Place; position: Position }>(undefined);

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
    // A searched place's list outlasts a look at a hospital, unless a booking has searched elsewhere.
    const { CURRENT_LOCATION } = store.getState().SCHEDULE_REDUCER;
    const isListed =
      listed.current?.place === place && listed.current?.position === CURRENT_LOCATION;
    if (place && isListed) return;
    let isCurrent = true;

    const list = (position: Position) => {
      dispatch(setCurrentLocation(position));
      const end = (failed: boolean) => () => {
        listed.current = { place, position };
        setWork(undefined);
        setIsFailed(failed);
      };
      dispatch(initFetchHospitals({ ...search, onSuccess: end(false), onFailed: end(true) }));
    };

    const listAroundPlace = async ({ id }: Place) => {
      setWork('locating');
      const position = await locatePlace(id);
      if (!isCurrent) return;
      if (position) return list(position);
      setIsFailed(true);
      setPlace(undefined);
    };

    const listAroundDevice = async () => {
      const position = await findDevice(() => {
        if (isCurrent) setWork(isListed ? 'refreshing' : 'locating');
      });
      if (!isCurrent) return;
      setIsDeviceHidden(!position);
      dispatch(setDeviceLocationStatus(Boolean(position)));
      if (position) list(position);
      else setWork(undefined);
    };

    if (place) listAroundPlace(place);
    else listAroundDevice();
    return () => {
      isCurrent = false;
      setWork(undefined);
    };
  }, [dispatch, isFocused, place, attempt]);

  const openDetails = (hospital: HospitalRecord) => {
    dispatch(setSelectedHospitals(hospital));
    goTo('HospitalDetails', {
      referer: params?.referer ? 'loggedInUser' : '',
      navigateTo: params?.navigateTo ?? 'back',
    });
  };

  const body = () => {
    if (work === 'locating' || (isSearching && !work)) return <HospitalPlaceholders />;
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
          {isFailed && <SearchResultFailed {...(place && nothingNearPlace)} />}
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
        {hospitals.length > 5 && (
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
        isLocationEnabled={isDeviceHidden}
        testID={tID('findnearby/searchbtn')}
        onSearch={searchPlaces}
        onSelect={(chosen) => {
          setIsFailed(false);
          setPlace(chosen);
        }}
      />
      <ScrollContainerView style={styles.list}>
        <View style={styles.body}>{body()}</View>
      </ScrollContainerView>
    </View>
  );
}

const nothingNearPlace = { title: 'Whoops!', message: HomeTexts.MILES_MORE };

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    paddingTop: 12,
    paddingHorizontal: 20,
    backgroundColor: Theme.colors.background.secondary,
  },
  list: { flex: 1 },
  body: { gap: 12, paddingTop: 14, paddingBottom: 30 },
});
