import { isLocationOn, requestLocation } from '@/platform/location';
import { checkPermission } from '@/platform/permissions';
import { openAppSettings, openSystemSettings } from '@/platform/systemSettings';

const reason = {
  title: 'Location Permission',
  message: 'This app requires access to your location.',
  later: 'Ask Me Later',
  cancel: 'Cancel',
  allow: 'OK',
};

/** Asks for the position, even a user who has refused before, and while the location services are off. */
export async function requestLocationPermission(): Promise<boolean> {
  return (await requestLocation(reason)) === 'granted';
}

/** May the app know where the device is? Asks a user who has never been asked. */
export async function hasLocationPermission(): Promise<boolean> {
  return (await isLocationOn()) && (await requestLocation()) === 'granted';
}

/** May the app know where the device is? Never asks the user. */
export async function isLocationAllowed(): Promise<boolean> {
  return (await isLocationOn()) && (await checkPermission('location')) === 'granted';
}

/** Opens the settings in which the user can let the app know where the device is. */
export async function openPhoneSetting(): Promise<void> {
  if ((await checkPermission('location')) !== 'granted') await openAppSettings();
  else if (!(await isLocationOn())) await openSystemSettings();
}
