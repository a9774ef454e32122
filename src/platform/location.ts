import { ask } from './alert';
import { requestPermission, type PermissionState } from './permissions';
import { withTimeLimit } from './timeLimit';

export interface Position {
  latitude: number;
  longitude: number;
}

/** Why the app wants to know the position, for a user who has refused before. */
export interface Reason {
  title: string;
  message: string;
  later: string;
  cancel: string;
  allow: string;
}

const TIME_LIMIT = 15_000;
const MAXIMUM_AGE = 10_000;

/** Are the phone's location services switched on at all? */
export async function isLocationOn(): Promise<boolean> {
  const { hasServicesEnabledAsync } = await import('expo-location');
  return hasServicesEnabledAsync();
}

/** Asks for the position. Someone who has refused before is asked only with a reason, and reads it first. */
export async function requestLocation(reason?: Reason): Promise<PermissionState> {
  const { getForegroundPermissionsAsync } = await import('expo-location');
  const { status, canAskAgain } = await getForegroundPermissionsAsync();
  const hasRefused = status === 'denied' && canAskAgain;
  if (hasRefused && !(reason && (await agrees(reason)))) return 'denied';
  return requestPermission('location');
}

function agrees({ title, message, later, cancel, allow }: Reason): Promise<boolean> {
  return new Promise((resolve) => {
    const no = () => resolve(false);
    const buttons = [
      { text: later, onPress: no },
      { text: allow, onPress: () => resolve(true) },
      { text: cancel, style: 'cancel' as const, onPress: no },
    ];
    ask({ title, message, buttons, cancelable: false });
  });
}

let search: Promise<Position> | undefined;

/**
 * The position now, or one a few seconds old; fails when the phone finds none. Calls that come meanwhile
 * get the same answer: a browser that is asked twice at once may never answer the second question.
 */
export function getPosition(): Promise<Position> {
  search ??= findPosition().finally(() => {
    search = undefined;
  });
  return search;
}

async function findPosition(): Promise<Position> {
  const { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } =
    await import('expo-location');
  // Phones read the accuracy, browsers the two others too.
  const options = {
    accuracy: Accuracy.High,
    maximumAge: MAXIMUM_AGE,
    timeout: TIME_LIMIT,
    // Else Android asks for more accuracy each time: whoever says no returns to the app, and is asked again.
    mayShowUserSettingsDialog: false,
  };
  const { coords } =
    (await getLastKnownPositionAsync({ maxAge: MAXIMUM_AGE })) ??
    (await withTimeLimit(getCurrentPositionAsync(options), TIME_LIMIT, 'No position found'));
  return { latitude: coords.latitude, longitude: coords.longitude };
}
