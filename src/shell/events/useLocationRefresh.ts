import { useEffect } from 'react';
import { onReturnToApp } from '@/platform/appState';
import { isLocationOn } from '@/platform/location';
import { checkPermission } from '@/platform/permissions';
import { onReconnect } from '@/platform/reconnect';
import { store, useAppSelector } from '@/store';
import { setDeviceLocationStatus } from '@/store/app/persistSlice';
import { initGetHospitalInfo } from '@/store/home/requests';
import { setCurrentLocation, setVisitPlace } from '@/store/scheduling/slice';

/** Looks up the client's hospitals anew whenever the user may have moved or changed. */
export function useLocationRefresh() {
  const isAuthorized = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const userName = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.UserName);

  useEffect(() => {
    let isCurrent = true;
    const refresh = async () => {
      await noteWhetherAllowed().catch(() => undefined);
      if (isAuthorized && isCurrent) store.dispatch(initGetHospitalInfo({ userName }));
    };
    refresh();
    const stops = [onReturnToApp(refresh), onReconnect(refresh)];
    return () => {
      isCurrent = false;
      stops.forEach((stop) => stop());
    };
  }, [isAuthorized, userName]);
}

/** Notes whether the app may know where the device is. */
async function noteWhetherAllowed() {
  const isOn = await isLocationOn();
  const permission = isOn ? await checkPermission('location') : undefined;
  const isAllowed = permission === 'granted' || permission === 'limited';
  const wasAllowed = store.getState().PERSIST_REDUCER.IS_LOCATION_ENABLED;
  // A place that the user searched for stays, unless he has just withdrawn the permission.
  if (isOn && !isAllowed && wasAllowed) {
    store.dispatch(setCurrentLocation(null));
    store.dispatch(setVisitPlace(null));
  }
  store.dispatch(setDeviceLocationStatus(isAllowed));
}
