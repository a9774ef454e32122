/*
 * Lists the environments named in the app's config and marks the current one. A tap changes
 * nothing in the store itself: it passes the entry's `link` to the Developer screen as `env`, and
 * the switch is made there.
 */
import { useEffect, useState } from 'react';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { LRVMenuListView } from '@/components/menu/LRVMenuListView';
import { getConfig, type AppConfig } from '@/foundation/config';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo } from '@/navigation';
import { useAppSelector } from '@/store';
import { useBackButton } from './useBackButton';

/** Chooses the services that the app talks to. */
export default function EnvSwitch() {
  const current = useAppSelector((state) => state.PERSIST_REDUCER.ENV);
  const [environments, setEnvironments] = useState<NonNullable<AppConfig['envMenu']>>([]);
  useBackButton('envswitch/header');

  // Runs once per mount. A config without `envMenu` gives an empty list, and a failed load leaves
  // the initial empty list in place.
  useEffect(() => {
    getConfig().then(
      (config) => setEnvironments(config?.envMenu ?? []),
      () => undefined,
    );
  }, []);

  return (
    <SafeAreaContainerView flex={1} bg={Theme.colors.background.secondary}>
      <ScrollContainerView style={{ paddingHorizontal: 16 }}>
        <LRVMenuListView
          data={environments}
          selected={current}
          onClick={({ link }) => goTo('Developer', { env: link })}
          testId={tID('misc/developer/env-switcher-menu')}
        />
      </ScrollContainerView>
    </SafeAreaContainerView>
  );
}
