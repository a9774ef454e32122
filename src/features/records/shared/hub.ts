import { createContext, useContext } from 'react';
import { fireAnalyticEvent } from '@/foundation/analytics';
import type { AnalyticsTag } from '@/foundation/tables/tags';

/** True below the hub, which shows the categories' own pages but reports less of them. */
export const HubContext = createContext(false);

export const useIsHub = () => useContext(HubContext);

/** Reports what only a category's own page tells. */
export function useReport() {
  const isHub = useIsHub();
  return (tag: AnalyticsTag) => {
    if (!isHub) fireAnalyticEvent(tag);
  };
}
