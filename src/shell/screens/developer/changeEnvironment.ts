import { clearRequestLog } from '@/platform/requestLog';
import { store } from '@/store';
import { resetApp } from '@/store/app/appSlice';
import { endSession } from '@/store/app/endSession';
import { setEnv } from '@/store/app/persistSlice';

/** Other services know other users: the sign-in ends. It stays when a maintenance is tried out. */
export function changeEnvironment(next: string, previous: string | undefined) {
  clearRequestLog();
  store.dispatch(setEnv(next));
  if (next === 'maintenance' || previous === 'maintenance') return;
  endSession();
  store.dispatch(resetApp());
}
