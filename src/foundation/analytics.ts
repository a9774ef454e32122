import {
  AnalyticEventTags,
  SECOND_SERVICE_MARKER,
  type AnalyticsTag,
} from '@/foundation/tables/tags';
import { logEvent, trackEvent } from '@/platform/analytics';
import type { UserInfo } from '@/store/signin/types';

/** Reports what the user did. Nobody needs to wait for it, and it never fails. */
export async function fireAnalyticEvent(
  tag: AnalyticsTag | '' | undefined,
  parameters?: Record<string, unknown>,
): Promise<void> {
  if (!tag) return;
  const description = describe(tag);
  const Description = description?.replace(SECOND_SERVICE_MARKER, '') ?? null;
  try {
    if (Description !== null && Description !== description) await trackEvent(Description);
    logEvent(tag, { ...parameters, Description });
  } catch {
    // What the user does goes on, reported or not.
  }
}

function describe(tag: AnalyticsTag): string | undefined {
  const descriptions: Partial<Record<string, string>> = AnalyticEventTags;
  const inAnyCase = () =>
    Object.keys(descriptions).find((row) => row.toLowerCase() === tag.toLowerCase()) ?? '';
  return descriptions[tag] ?? descriptions[inAnyCase()];
}

/**
 * The tag for a look at free times: on the chosen day, or on the next day that has some. It is empty when
 * both are the same day. Dates are "YYYY-MM-DD".
 */
export function getAnalyticData(
  { USER_INFO }: { USER_INFO?: UserInfo | null },
  kind: 'same_day' | 'next_day',
  firstDate: string,
  nextAvailableDate: string,
): AnalyticsTag | '' {
  const signedIn = Boolean(USER_INFO?.UserEmail);
  if (kind === 'same_day') {
    return signedIn ? 'client_appt_viewtimes_step8' : 'guest_appt_viewtimes_step9';
  }
  if (firstDate === nextAvailableDate) return '';
  return signedIn ? 'client_appt_viewdates_step7' : 'guest_appt_viewdates_step8';
}
