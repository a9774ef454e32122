import { IS_NON_PROD_RELEASE } from './build';

interface AnalyticsEvent {
  tag: string;
  parameters?: Record<string, unknown>;
}

/** Events since the start; kept in builds for testers only. */
export const sentEvents: AnalyticsEvent[] = [];

/** Tells the main analytics service what the user did. */
export function logEvent(tag: string, parameters?: Record<string, unknown>): void {
  record({ tag, parameters });
}

/** Tells the second analytics service, which takes names only. */
export async function trackEvent(name: string): Promise<void> {
  record({ tag: name });
}

// The vendors' SDKs belong into the two functions above; until then a tester can read the events.
function record(event: AnalyticsEvent) {
  if (!IS_NON_PROD_RELEASE) return;
  sentEvents.push(event);
  console.debug('[analytics]', event.tag, event.parameters ?? '');
}
