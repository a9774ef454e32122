import { createContext, useContext } from 'react';
import { fireAnalyticEvent } from '@/foundation/analytics';
import type { AnalyticsTag } from '@/foundation/tables/tags';

/** Is this page a part of the hub, which shows the categories' own pages, but reports less of their use? */
export const HubContext = createContext(false);

export const useIsHub = () => useContext(HubContext);

/** Gives a function that reports the use of a category's page, unless it's a part of the hub. */
export function useReport() {
  const isHub = useIsHub();
  return (tag: AnalyticsTag) => {
    if (!isHub) fireAnalyticEvent(tag);
  };
}
