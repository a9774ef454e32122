/*
 * Shows the developer menu and carries out an environment change asked for through its route
 * parameter. EnvSwitch navigates here with `env` set; the effect compares it with the stored
 * environment, applies a real change and then goes back. Without a new `env` only the menu is
 * shown.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { LRVMenuListView } from '@/components/menu/LRVMenuListView';
import { DEVELOPER_MENU } from '@/foundation/tables/developerMenus';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goBack, goTo, type RouteParams } from '@/navigation';
import { useAppSelector } from '@/store';
import { changeEnvironment } from './changeEnvironment';
import { useBackButton } from './useBackButton';

/** The menu for those who build and test the app. The environment switch hands its choice in here. */
export default function Developer() {
  const env = useRoute<RouteProp<RouteParams, 'Developer'>>().params?.env;
  const current = useAppSelector((state) => state.PERSIST_REDUCER.ENV);
  useBackButton('header');

  useEffect(() => {
    // Once the store holds the new environment, `current` equals `env`, so the rerun of the effect
    // stops here.
    if (!env || env === current) return;
    // `current` is still the old value here; changeEnvironment needs it to tell whether
    // maintenance is being left.
    changeEnvironment(env, current);
    goBack();
  }, [env, current]);

  return (
    <SafeAreaContainerView flex={1} bg={Theme.colors.background.secondary}>
      <ScrollContainerView style={{ paddingHorizontal: 16 }}>
        <LRVMenuListView
          data={DEVELOPER_MENU}
          onClick={({ link }) => goTo(link)}
          testId={tID('misc/developer-menu')}
        />
      </ScrollContainerView>
    </SafeAreaContainerView>
  );
}
