import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { useAppDispatch, type RootState } from '@/store';
import { setCreateUserInfo } from '@/store/account-creation/slice';
import { setIsAuthorized } from '@/store/app/persistSlice';
import { initFetchProfile } from '@/store/profile/requests';
import { initLoginUser } from '@/store/signin/requests';

/** An account made with an e-mail address signs in with the bare address. */
const signInName = (userName: string) =>
  /\S+@\S+\.\S+/.test(userName) ? userName.replace('extranet\\', '') : userName;

/** Signs a new user in with the account that was just created, so that nothing has to be typed. */
export function useFirstSignIn() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const isRunning = useRef(false);
  const [attempt, setAttempt] = useState<'none' | 'running' | 'failed'>('none');

  const signIn = () => {
    if (isRunning.current) return;
    isRunning.current = true;
    setAttempt('running');
    const { CREATE_USER_INFO: account } = store.getState().CREATE_ACCOUNT_REDUCER;
    dispatch(
      initLoginUser({
        LOGIN_INFO: { emailaddress: signInName(account.userName), password: account.password },
        onSuccess() {
          dispatch(initFetchProfile({ clientId: account.clientGUID }));
          dispatch(setCreateUserInfo({ ...account, password: '' }));
          dispatch(setIsAuthorized(true));
        },
        onFailure() {
          fireAnalyticEvent('Login_Failure');
          isRunning.current = false;
          // A lost connection is no fault of the user's: the app has told it, the next press tries again.
          setAttempt(store.getState().APP_REDUCER.SHOW_TOAST ? 'none' : 'failed');
        },
      }),
    );
    fireAnalyticEvent('create_acct_location_step6');
  };

  return {
    isSigningIn: attempt === 'running',
    hasFailed: attempt === 'failed',
    forgetFailure: () => setAttempt('none'),
    signIn,
  };
}
