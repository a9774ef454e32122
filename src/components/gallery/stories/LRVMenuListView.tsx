/*
 * Shows the menu list in two forms: a choice of environments kept in state, and a single row with
 * an icon and a superscript mark.
 */
import { useState } from 'react';
import { IconAssets } from '@/components/assets';
import { LRVMenuListView } from '@/components/menu/LRVMenuListView';
import { ENV_MENU } from '@/foundation/tables/developerMenus';

export function Environments() {
  // The state holds a row's link, not the row; a press replaces it with the link of the pressed
  // row.
  const [environment, setEnvironment] = useState<string>('stg');
  return (
    <LRVMenuListView
      data={ENV_MENU.slice(0, 4)}
      selected={environment}
      onClick={({ link }) => setEnvironment(link)}
      testId="environments"
    />
  );
}

export const WithIconAndMark = () => (
  <LRVMenuListView
    data={[
      {
        title: 'Everything about the wellness plans of your pets',
        superScript: '®',
        link: 'plans',
        source: IconAssets.ic_calendar,
      },
    ]}
    onClick={() => undefined}
    testId="menu"
  />
);
