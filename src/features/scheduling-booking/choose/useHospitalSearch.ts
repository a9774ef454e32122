import { useIsFocused } from '@react-navigation/native';
import { useEffect, useReducer, useState } from 'react';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { constants } from '@/foundation/tables/messages';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { setToast } from '@/store/app/appSlice';
import { setDeviceLocationStatus } from '@/store/app/persistSlice';
import { addressAt, locatePlace, type Place } from '@/store/hospitals/places';
import { initFetchHospitals, initSetAppoitmentTimesForHospital } from '@/store/hospitals/requests';
import type { Position } from '@/store/hospitals/types';
import { setCurrentLocation, setSelectedSlot } from '@/store/scheduling/slice';
import { EMPTY_SLOT } from '@/store/scheduling/state';
import { findDevice } from '../findDevice';

export const search = { screenName: 'WhenandWhere', filter: true } as const;

/**
 * Lists the hospitals with their free times: each time the screen comes to the front, and when
 * another place is chosen. `onStart` comes first and must stay the same function.
 */
export function useHospitalSearch(onStart: () => void) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const position = useAppSelector((state) => state.SCHEDULE_REDUCER.CURRENT_LOCATION);
  const isMoving = useAppSelector(
    ({ SCHEDULE_REDUCER: { isReschedule, SELECTED_HOSPITAL } }) =>
      isReschedule && Boolean(SELECTED_HOSPITAL?.HospitalId),
  );
  const [placeName, setPlaceName] = useState('');
  /** The device or a place is being looked for; the search comes after it. */
  const [isLocating, setIsLocating] = useState(false);
  const [attempt, searchAgain] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    if (!isFocused) return;
    let isCurrent = true;

    const nameSurroundings = async (center: Position) => {
      const address = await addressAt(center);
      if (isCurrent && address) setPlaceName(address);
    };

    const locateDevice = async () => {
      let isAllowed = false;
      const found = await findDevice(() => {
        isAllowed = true;
        if (isCurrent) setIsLocating(true);
      });
      if (!isCurrent) return;
      if (isClient) {
        fireAnalyticEvent(
          isAllowed
            ? 'client_appt_step6_enable_loc_allow'
            : 'client_appt_step6_enable_loc_no_allow',
        );
      }
      dispatch(setDeviceLocationStatus(Boolean(found)));
      // The new position begins the search.
      if (found) return dispatch(setCurrentLocation(found));
      setIsLocating(false);
      setPlaceName('');
      dispatch(initSetAppoitmentTimesForHospital());
    };

    dispatch(setSelectedSlot(EMPTY_SLOT));
    onStart();
    if (isMoving) dispatch(initSetAppoitmentTimesForHospital());
    else if (position) {
      nameSurroundings(position);
      dispatch(initFetchHospitals(search));
    } else locateDevice();

    return () => {
      isCurrent = false;
      setIsLocating(false);
    };
  }, [dispatch, isFocused, isClient, isMoving, position, attempt, onStart]);

  const choosePlace = async ({ id, name }: Place) => {
    setIsLocating(true);
    const found = await locatePlace(id, 'en');
    setIsLocating(false);
    if (!found) {
      // The map service may know a name but not its place, which nobody else announces.
      if (!store.getState().APP_REDUCER.SHOW_TOAST) {
        dispatch(setToast({ show: true, message: constants.TOAST_MESSAGE }));
      }
      return;
    }
    setPlaceName(name);
    dispatch(setCurrentLocation(found));
  };

  return { isMoving, isLocating, placeName, choosePlace, searchAgain };
}
