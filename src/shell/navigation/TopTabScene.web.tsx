import { useNavigationState, useRoute } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { View, type ViewStyle } from 'react-native';
import { ScreenBoundary } from './ScreenBoundary';

/**
 * The tabs lie side by side. If the keyboard's focus got into a tab that is out of sight, the page would
 * move there: so a tab is hidden as soon as it has slid away.
 */
export function TopTabScene({ children }: PropsWithChildren) {
  const { key } = useRoute();
  // The screen's focus doesn't tell: the tab stays in sight below a see-through page.
  const isChosen = useNavigationState(({ routes, index }) => routes[index].key === key);
  const visibility = isChosen ? 'visible' : 'hidden';
  return (
    <View style={{ flex: 1, visibility, transition: 'visibility 300ms' } as ViewStyle}>
      <ScreenBoundary>{children}</ScreenBoundary>
    </View>
  );
}
