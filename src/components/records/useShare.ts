import { NavigationContext } from '@react-navigation/native';
import { useContext, useRef, useState } from 'react';
import { fetchPDF, SharePDF } from '@/foundation/device/documents';
import { bring, tellFailure, type DocumentAddress } from './download';

/** Hands documents to other apps, such as a mail to the groomer: one at a time. */
export function useShare() {
  const [isSharing, setIsSharing] = useState(false);
  const page = useContext(NavigationContext);
  // A second tap comes before the button has changed.
  const isBusy = useRef(false);

  const share = async (name: string, find: () => Promise<DocumentAddress>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsSharing(true);
    try {
      const path = await bring(find, ({ address, headers }) => fetchPDF(address, name, headers));
      // Over another pet's page the document would be taken for that pet's.
      if (path && page?.isFocused() !== false) await SharePDF(path, name);
    } catch {
      tellFailure();
    } finally {
      isBusy.current = false;
      setIsSharing(false);
    }
  };

  return { isSharing, share };
}
