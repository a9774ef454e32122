import { clearRequestLog } from '@/platform/requestLog';
import { store } from '@/store';
import { resetCreateAccount } from '@/store/account-creation/slice';
import { resetApp } from '@/store/app/appSlice';
import { resetPersist, setEnv } from '@/store/app/persistSlice';
import { resetHome } from '@/store/home/slice';
import { resetSchedule } from '@/store/scheduling/slice';

/** Other services know other users: the sign-in ends, unless it is all about a maintenance. */
export function changeEnvironment(next: string, previous: string | undefined) {
  clearRequestLog();
  store.dispatch(setEnv(next));
  if (next === 'maintenance' || previous === 'maintenance') return;
  const resets = [resetApp, resetSchedule, resetPersist, resetCreateAccount, resetHome];
  resets.forEach((reset) => store.dispatch(reset()));
}
