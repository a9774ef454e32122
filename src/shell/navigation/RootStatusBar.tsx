import { StatusBar } from 'expo-status-bar';

export function RootStatusBar() {
  return <StatusBar style="dark" />;
}
