import { version } from '@/foundation/identity';
import type { RootState } from '@/store';
import { chooseMode } from './useMode';

const forced = { isUpdateAvailable: true, info: { type: 'force' } };
const optional = { isUpdateAvailable: true, info: { type: 'optional' } };

test.each([
  ['guest', {}],
  ['secured', { signedIn: true }],
  ['maintenance', { signedIn: true, isDown: true }],
  ['forceupgrade', { isDown: true, upgrade: forced, skipped: [version] }],
  ['forceupgrade', { upgrade: optional, skipped: ['5.2.0 (1)'] }],
  ['secured', { signedIn: true, upgrade: optional, skipped: [version] }],
  ['guest', { upgrade: { isUpdateAvailable: true, info: { type: 'news' } } }],
  ['guest', { upgrade: { ...forced, isUpdateAvailable: false } }],
])('%s for %j', (mode, { signedIn, isDown, upgrade, skipped }: Situation) => {
  const state = {
    APP_REDUCER: {
      APP_IS_UNDER_MAINTENANCE: !!isDown,
      APP_FORCE_UPGRADE: { data: upgrade ?? null },
    },
    PERSIST_REDUCER: { IS_AUTHORIZED: !!signedIn, OPTIONAL_UPGRADE_SKIPED_VERSIONS: skipped },
  };
  expect(chooseMode(state as unknown as RootState)).toBe(mode);
});

interface Situation {
  signedIn?: boolean;
  isDown?: boolean;
  upgrade?: object;
  skipped?: string[];
}
