import { version } from '@/foundation/identity';
import { useAppSelector, type RootState } from '@/store';

export type Mode = 'forceupgrade' | 'maintenance' | 'secured' | 'guest';

export function useMode(): Mode {
  return useAppSelector(chooseMode);
}

export function chooseMode({ APP_REDUCER, PERSIST_REDUCER }: RootState): Mode {
  if (mustUpgrade(APP_REDUCER, PERSIST_REDUCER)) return 'forceupgrade';
  if (APP_REDUCER.APP_IS_UNDER_MAINTENANCE) return 'maintenance';
  return PERSIST_REDUCER.IS_AUTHORIZED ? 'secured' : 'guest';
}

function mustUpgrade(
  { APP_FORCE_UPGRADE }: RootState['APP_REDUCER'],
  { OPTIONAL_UPGRADE_SKIPED_VERSIONS }: RootState['PERSIST_REDUCER'],
) {
  const { isUpdateAvailable, info } = APP_FORCE_UPGRADE.data ?? {};
  if (!isUpdateAvailable) return false;
  const isSkipped = OPTIONAL_UPGRADE_SKIPED_VERSIONS?.includes(version);
  return info?.type === 'force' || (info?.type === 'optional' && !isSkipped);
}
