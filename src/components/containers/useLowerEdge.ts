import { createContext, useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getTabBarEdge } from '@/foundation/theme/platformLayout';
import { TAB_BAR_ROOM } from '@/foundation/theme/tabBarRoom';

/** Whether the tab bar lies over the page. */
export const UnderTabBar = createContext(false);

/** The room that a page leaves free at its end, where the tab bar or the phone's own buttons lie over it. */
export function useLowerEdge() {
  const { bottom } = useSafeAreaInsets();
  return useContext(UnderTabBar) ? TAB_BAR_ROOM + getTabBarEdge(bottom) : Math.max(30, bottom + 16);
}
