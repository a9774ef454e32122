/*
 * Builds a menu from a fixed table, with one row swapped according to whether the client has a
 * plan, and opens the rows. Most of the work is in open: the account page gets a signed-in attempt
 * first, while other links go to openMenuRow.
 */
import { fireAnalyticEvent } from '@/foundation/analytics';
import { openSignedIn } from '@/foundation/device/webHandOff';
import { settings } from '@/foundation/settings';
import { PROFILE_MENU, type MenuRow } from '@/foundation/tables/accountMenus';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import { openLink } from '@/platform/links';
import { useTrace } from '@/platform/performance';
import { store, useAppSelector } from '@/store';
import { openMenuRow } from '../shared/openMenuRow';
import { MenuPage } from './MenuPage';

/** An earlier way into the account, the plans and the settings. */
export default function ProfileScreen() {
  const hasPlan = useAppSelector((state) => state.HOME_REDUCER.isVWP);
  useTrace('ProfileScreen');

  const plans = hasPlan ? managePlans : explorePlans;
  // The third row of the table is a place for the plans row, so moving rows in PROFILE_MENU
  // changes which one is replaced.
  const rows = PROFILE_MENU.map((row, index) => (index === 2 ? plans : row));
  return <MenuPage rows={rows} onOpen={open} testID="myprofile/menu" />;
}

/**
 * Its link equals settings.accountPage, which sends it down the signed-in path in open.
 */
const managePlans: MenuRow = {
  title: SettingsTexts.MANAGE_VANTORY_WELLNESS,
  link: settings.accountPage,
  fireAnalyticEventTag: 'profile_manage_vwp_cta',
};

const explorePlans: MenuRow = {
  title: SettingsTexts.EXPLORE_VANTORY_WELLNESS,
  link: SettingsTexts.EXPLORE_VANTORY_WELLNESS_URL,
  fireAnalyticEventTag: 'profile_explore_vwp_cta',
};

/**
 * Opens a row's page. The client's page on the web site opens signed in where possible, else with its own
 * sign-in.
 */
async function open(row: MenuRow) {
  if (row.link !== settings.accountPage) return openMenuRow(row);
  // openMenuRow is not used on this path, so the row's own event has to be sent here.
  fireAnalyticEvent(row.fireAnalyticEventTag);
  fireAnalyticEvent('profile_updateprofile_initiated');
  // The store is read at the press, not at render, so the session is the current one.
  const isOpened = await openSignedIn(store.getState().PERSIST_REDUCER, settings.accountPath);
  if (!isOpened) openLink(row.link);
}
