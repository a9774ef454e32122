import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useLoad } from '@/components/core/useLoad';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { hasLocationPermission } from '@/foundation/device/locationPermission';
import { constants } from '@/foundation/tables/messages';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { setToast } from '@/store/app/appSlice';
import { setDeviceLocationStatus } from '@/store/app/persistSlice';
import { addressAt, locatePlace, type Place } from '@/store/hospitals/places';
import { initFetchHospitals, initSetAppoitmentTimesForHospital } from '@/store/hospitals/requests';
import {
  leaveHospitals,
  setSelectedSlot,
  setVisitHospital,
  setVisitPlace,
} from '@/store/scheduling/slice';
import { EMPTY_SLOT } from '@/store/scheduling/state';
import { findDevice } from '../shared/findDevice';

export const search = { screenName: 'WhenandWhere', filter: true } as const;

/**
 * Lists the hospitals with their free times: each time the screen comes to the front, and when
 * another place is chosen. `onStart` comes first.
 */
export function useHospitalSearch(onStart: () => void) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const position = useAppSelector((state) => state.SCHEDULE_REDUCER.VISIT_PLACE);
  const isMoving = useAppSelector(
    ({ SCHEDULE_REDUCER: { isReschedule, VISIT_HOSPITAL } }) =>
      isReschedule && Boolean(VISIT_HOSPITAL?.HospitalId),
  );
  const [placeName, setPlaceName] = useState('');
  const chosenPlace = useRef<Place>(undefined);

  const [progress, searchAgain] = useLoad((onListed, onFailed, isCurrent) => {
    /** The hospital of the visit that is being moved, or the client's own. */
    const listOneHospital = () => {
      dispatch(initSetAppoitmentTimesForHospital());
      onListed();
    };

    const listAroundPlace = async ({ id, name }: Place) => {
      const found = await locatePlace(id, 'en');
      if (!isCurrent()) return;
      if (found) {
        setPlaceName(name);
        // A booking that began at a hospital is free of it once another place is searched.
        dispatch(setVisitHospital(null));
        return dispatch(setVisitPlace(found));
      }
      // The map service may know a place's name but not where it lies, and nobody else says so.
      if (!store.getState().APP_REDUCER.SHOW_TOAST) {
        dispatch(setToast({ show: true, message: constants.TOAST_MESSAGE }));
      }
      onListed();
    };

    const listAroundDevice = async () => {
      const isAllowed = await hasLocationPermission().catch(() => false);
      if (!isCurrent()) return;
      if (isClient) {
        fireAnalyticEvent(
          isAllowed
            ? 'client_appt_step6_enable_loc_allow'
            : 'client_appt_step6_enable_loc_no_allow',
        );
      }
      let isOneListed = false;
      const goOnWithout = () => {
        if (!isOneListed && isCurrent()) listOneHospital();
        isOneListed = true;
      };
      const found = isAllowed ? await findDevice(goOnWithout) : undefined;
      if (!found) goOnWithout();
      if (!isCurrent() || !navigation.isFocused()) return;
      dispatch(setDeviceLocationStatus(Boolean(found)));
      if (found) dispatch(setVisitPlace(found));
    };

    const place = chosenPlace.current;
    chosenPlace.current = undefined;
    if (place) return void listAroundPlace(place);

    dispatch(setSelectedSlot(EMPTY_SLOT));
    onStart();
    if (isMoving) return listOneHospital();
    if (!position) {
      setPlaceName('');
      return void listAroundDevice();
    }
    addressAt(position).then((address) => {
      if (isCurrent() && address) setPlaceName(address);
    });
    dispatch(initFetchHospitals({ ...search, onSuccess: onListed, onFailed }));
  });

  // Whatever finds a new position begins a search with it.
  useEffect(() => {
    if (!isFocused) return;
    searchAgain();
    return () => void dispatch(leaveHospitals());
  }, [dispatch, isFocused, isMoving, position, searchAgain]);

  const choosePlace = (place: Place) => {
    chosenPlace.current = place;
    searchAgain();
  };

  return { progress, isMoving, placeName, choosePlace, searchAgain };
}
