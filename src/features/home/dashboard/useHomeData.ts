/*
 * Loads what the home page shows and tracks the progress of its three parts separately, so that
 * one can fail while the others stay. The data itself goes to the store; this hook returns only
 * progress and ways to load again. Pets and action items load when a client is known and the store
 * has no pets, while appointments, a reset of the scheduling data and the device's position are
 * tied to the page's focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { getCareTalkNowPlanInfo } from '@/foundation/rules/plans';
import { getPosition } from '@/platform/location';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { initSetAppointments } from '@/store/appointments/requests';
import { initFetchPetList, initGetRecommendedAppointments } from '@/store/home/requests';
import { setCareTalkNowInfo } from '@/store/home/slice';
import { resetMyPet } from '@/store/records/slice';
import { clearScheduleData, setCurrentLocation } from '@/store/scheduling/slice';

/** How far a part of the page is. */
export type Progress = 'loading' | 'loaded' | 'failed';

/** Loads the pets and the suggested visits once, and what is coming up on each return to the page. */
export function useHomeData() {
  const dispatch = useAppDispatch();
  const clientId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.ClientGuid);
  const userId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.UserMembershipId);
  const petList = useAppSelector((state) => state.HOME_REDUCER.PetList);
  // Pets already in the store mean that the first load below is skipped, so the state must start
  // as 'loaded'; nothing would ever end 'loading'.
  const [pets, setPets] = useState<Progress>(petList.length > 0 ? 'loaded' : 'loading');
  // Starts from the same value as the pets, because the same check skips both loads.
  const [actionItems, setActionItems] = useState(pets);
  const [appointments, setAppointments] = useState<Progress>('loading');

  const loadPets = useCallback(() => {
    dispatch(initFetchPetList({ clientId, userId, ...following(setPets) }));
  }, [dispatch, clientId, userId]);

  const loadActionItems = useCallback(() => {
    dispatch(initGetRecommendedAppointments({ clientId, userId, ...following(setActionItems) }));
  }, [dispatch, clientId, userId]);

  const loadAppointments = useCallback(() => {
    setAppointments('loading');
    // This request names its failure callback onFailure, unlike the other two, hence the renaming.
    const { onSuccess, onFailed: onFailure } = following(setAppointments);
    dispatch(initSetAppointments({ clientId, onSuccess, onFailure }));
  }, [dispatch, clientId]);

  useEffect(() => {
    // The list is read straight from the store, so that its arrival doesn't run this effect again.
    if (!clientId || store.getState().HOME_REDUCER.PetList.length > 0) return;
    loadPets();
    loadActionItems();
  }, [clientId, loadPets, loadActionItems]);

  useEffect(() => {
    dispatch(setCareTalkNowInfo(getCareTalkNowPlanInfo(petList)));
  }, [dispatch, petList]);

  // The callback has to keep its identity between renders; a new one would run the effect again
  // while the page is in front.
  useFocusEffect(
    useCallback(() => {
      if (!clientId) return;
      dispatch(resetMyPet());
      dispatch(clearScheduleData());
      loadAppointments();
      // The returned function runs when the page loses focus, and also before the effect runs
      // again for another client.
      return followDevice();
    }, [dispatch, clientId, loadAppointments]),
  );

  const reloadActionItems = () => {
    setActionItems('loading');
    loadActionItems();
  };

  const reloadPets = () => {
    setPets('loading');
    loadPets();
    // Action items that are loaded or still loading are left alone.
    if (actionItems === 'failed') reloadActionItems();
  };

  return {
    pets,
    reloadPets,
    actionItems,
    reloadActionItems,
    appointments,
    loadAppointments,
  };
}

const following = (setProgress: (progress: Progress) => void) => ({
  onSuccess: () => setProgress('loaded'),
  onFailed: () => setProgress('failed'),
});

/** Notes where the user is. Once he has left the page, the place that he searches for counts. */
function followDevice() {
  // Cleared on leaving the page. A position that arrives later is then dropped instead of
  // overwriting the chosen place.
  let isHere = true;
  if (store.getState().PERSIST_REDUCER.IS_LOCATION_ENABLED) {
    getPosition().then(
      ({ latitude: Latitude, longitude: Longitude }) =>
        isHere && store.dispatch(setCurrentLocation({ Latitude, Longitude })),
      () => undefined,
    );
  }
  return () => {
    isHere = false;
  };
}
