import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import { EXECLUDE_BOTTOM_NAV } from '@/foundation/tables/navigation';

type Tab = Parameters<typeof getFocusedRouteNameFromRoute>[0];

/** The page that is open in a tab takes the place of the tabs, too. */
export function hidesTabBar(tab: Tab) {
  const page = getFocusedRouteNameFromRoute(tab);
  return page !== undefined && EXECLUDE_BOTTOM_NAV.has(page);
}
