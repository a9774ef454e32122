import { useEffect } from 'react';
import { onReturnToApp } from '@/platform/appState';
import { getPosition, isLocationOn } from '@/platform/location';
import { checkPermission } from '@/platform/permissions';
import { store, useAppSelector } from '@/store';
import { setDeviceLocationStatus } from '@/store/app/persistSlice';
import { initGetHospitalInfo } from '@/store/home/requests';
import { setCurrentLocation } from '@/store/scheduling/slice';

/** Looks up the client's hospitals anew whenever the user may have moved or changed. */
export function useLocationRefresh() {
  const isAuthorized = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const userName = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.UserName);

  useEffect(() => {
    const refresh = async () => {
      const position = await findDevice().catch(() => undefined);
      if (!position || !isAuthorized) return;
      const { latitude: lat, longitude: long } = position;
      store.dispatch(initGetHospitalInfo({ lat, long, userName }));
    };
    refresh();
    return onReturnToApp(refresh);
  }, [isAuthorized, userName]);
}

const NOWHERE = { latitude: 0, longitude: 0 };

/** Notes on the way whether the app may know where the device is. */
async function findDevice() {
  const isOn = await isLocationOn();
  const permission = isOn ? await checkPermission('location') : undefined;
  const isAllowed = permission === 'granted' || permission === 'limited';
  const wasAllowed = store.getState().PERSIST_REDUCER.IS_LOCATION_ENABLED;
  // A place that the user searched for stays, unless he has just withdrawn the permission.
  if (isOn && !isAllowed && wasAllowed) store.dispatch(setCurrentLocation(null));
  store.dispatch(setDeviceLocationStatus(isAllowed));
  return isAllowed ? getPosition() : NOWHERE;
}
