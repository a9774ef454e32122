import type { ReactNode } from 'react';
import { FullWindowOverlay } from 'react-native-screens';

/** Lies above pages that are modals themselves, too. What is below can still be reached. */
export const TopLayer = ({ children }: { children: ReactNode }) => (
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
    {children}
  </FullWindowOverlay>
);
