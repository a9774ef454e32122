import { fireAnalyticEvent } from '@/foundation/analytics';
import type { MenuRow } from '@/foundation/tables/accountMenus';
import { goTo, type RouteName } from '@/navigation';
import { openLink } from '@/platform/links';

/** Opens what a row of a menu leads to: a screen, or a page in the browser. */
export function openMenuRow({ link, fireAnalyticEventTag }: MenuRow) {
  fireAnalyticEvent(fireAnalyticEventTag);
  if (link.startsWith('https://')) openLink(link);
  else goTo(link as RouteName);
}
