import { useEffect, useRef, useState } from 'react';
import { hasLocationPermission } from '@/foundation/device/locationPermission';
import { stateList } from '@/foundation/tables/states';
import { CLIENT_CONSENT_TEXTS } from '@/foundation/tables/texts/CLIENT_CONSENT_TEXTS';
import { ask } from '@/platform/alert';
import { getPosition } from '@/platform/location';
import { stateAt } from '@/store/hospitals/places';

/** The state that the client joins from: where the phone is, until they choose one themselves. */
export function useOwnState(): [string, (state: string) => void] {
  const [state, setState] = useState('');
  const isChosen = useRef(false);

  useEffect(() => {
    let isOpen = true;
    findState().then((found) => {
      if (!isOpen || isChosen.current) return;
      if (found === undefined) ask({ title: CLIENT_CONSENT_TEXTS.UNABLE_TO_FETCH_LOCATION });
      else if (stateList.some(({ value }) => value === found)) setState(found);
    });
    return () => {
      isOpen = false;
    };
  }, []);

  const choose = (choice: string) => {
    isChosen.current = true;
    setState(choice);
  };
  return [state, choose];
}

/** The state where the phone is: an empty text without permission, `undefined` when it can't be found out. */
async function findState() {
  if (!(await hasLocationPermission().catch(() => false))) return '';
  const position = await getPosition().catch(() => undefined);
  return position && stateAt({ Latitude: position.latitude, Longitude: position.longitude });
}
