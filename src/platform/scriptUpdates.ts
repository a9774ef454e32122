import { onReturnToApp } from './appState';

/** Set for builds with a signing certificate: only there can a foreign script not slip in. */
const UPDATES_ARE_SIGNED = process.env.EXPO_PUBLIC_UPDATES_ARE_SIGNED === 'true';

/**
 * Looks for a newer script whenever the user comes back. The script runs from the next start, a mandatory
 * one from the next return. Returns the way to stop.
 */
export function followScriptUpdates(): () => void {
  if (!UPDATES_ARE_SIGNED) return () => undefined;
  let mandatoryIsReady = false;

  async function update() {
    const updates = await import('expo-updates');
    if (!updates.isEnabled) return;
    if (mandatoryIsReady) return updates.reloadAsync();
    const { isAvailable, manifest } = await updates.checkForUpdateAsync();
    if (!isAvailable) return;
    await updates.fetchUpdateAsync();
    mandatoryIsReady = isMandatory(manifest);
  }
  // Without a network there is no update; the next return tries again.
  return onReturnToApp(() => void update().catch(() => undefined));
}

const isMandatory = (manifest: object) =>
  'metadata' in manifest && (manifest.metadata as { mandatory?: boolean })?.mandatory === true;
