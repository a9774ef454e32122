import { useEffect, useState } from 'react';
import { getWebRoot } from '@/foundation/config';
import { useAppSelector } from '@/store';

/** The root of the chain's web site, under which pictures lie; empty until it is read. */
export function useWebRoot() {
  const environment = useAppSelector((state) => state.PERSIST_REDUCER.ENV);
  const [root, setRoot] = useState('');
  useEffect(() => {
    let isCurrent = true;
    getWebRoot(environment).then((found) => isCurrent && setRoot(found));
    return () => {
      isCurrent = false;
    };
  }, [environment]);
  return root;
}
