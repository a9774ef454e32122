/*
 * Queries the phone's biometrics once per mount, records the answer in the store and returns the
 * type of sensor. The result is undefined until the query answers, and stays so if it fails or
 * reports nothing usable.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { queryBiometrics, type Biometrics, type BiometryType } from '@/platform/biometrics';
import { useAppDispatch, useAppSelector } from '@/store';
import { setBiometricEnabledStatus, setBiometricType } from '@/store/app/persistSlice';

/** Looks once whether the phone can recognise its owner, and how. */
export function useSensor() {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector((state) => state.PERSIST_REDUCER.BIOMETRIC_AUTH);
  const lastType = useAppSelector((state) => state.PERSIST_REDUCER.BIOMETRIC_TYPE);
  const [sensorType, setSensorType] = useState<BiometryType>();

  // An effect event, so that a late answer is judged by the settings of that moment and not by
  // those of the first render.
  const keep = useEffectEvent(({ available, biometryType, error = '' }: Biometrics) => {
    const isEmpty = error === 'BIOMETRIC_ERROR_NONE_ENROLLED';
    if (available && biometryType) {
      setSensorType(biometryType);
      dispatch(setBiometricType(biometryType));
      if (isOn) dispatch(setBiometricEnabledStatus(true));
    } else if (isEmpty && !isOn) {
      // Nobody is enrolled and biometrics are off, so only the stored type is cleared.
      dispatch(setBiometricType(''));
    } else if (isEmpty || error.includes('denied') || lastType) {
      dispatch(setBiometricEnabledStatus(false));
    }
  });

  useEffect(() => {
    queryBiometrics().then(
      (answer) => keep(answer),
      () => undefined,
    );
  }, []);

  return sensorType;
}
