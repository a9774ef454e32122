import { StatusBar } from 'expo-status-bar';
import type { PropsWithChildren } from 'react';

/** The app below the system's status bar. */
export const RootStatusBar = ({ children }: PropsWithChildren) => (
  <>
    <StatusBar style="dark" />
    {children}
  </>
);
