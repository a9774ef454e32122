import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { useSend } from '@/components/core/useSend';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { useAppDispatch, type RootState } from '@/store';
import { setToast } from '@/store/app/appSlice';
import { setIsAuthorized, setLoggedInInfo } from '@/store/app/persistSlice';
import { initFetchProfile } from '@/store/profile/requests';
import { signInName } from '@/store/signin/findAccount';
import { initLoginUser } from '@/store/signin/requests';

/** Signs a new user in with the account that was just created, so that nothing has to be typed. */
export function useFirstSignIn() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const navigation = useNavigation();
  const [hasFailed, setHasFailed] = useState(false);

  const [isSigningIn, signIn] = useSend((end) => {
    const { CREATE_USER_INFO: account } = store.getState().CREATE_ACCOUNT_REDUCER;
    dispatch(
      initLoginUser({
        LOGIN_INFO: { emailaddress: signInName(account.userName), password: account.password },
        onSuccess() {
          // A user who has gone on as a guest meanwhile stays one.
          if (!navigation.isFocused()) {
            dispatch(setLoggedInInfo({ USER_INFO: null }));
            return end();
          }
          // A slow sign-in may have been told as a failure before its answer came.
          dispatch(setToast({ show: false, message: '' }));
          dispatch(initFetchProfile({ clientId: account.clientGUID, isQuiet: true }));
          dispatch(setIsAuthorized(true));
        },
        onFailure(refusal) {
          fireAnalyticEvent('Login_Failure');
          // A lost connection is no fault of the user's: the app tells of it, the next press tries again.
          setHasFailed(navigation.isFocused() && !!refusal);
          end();
        },
      }),
    );
    fireAnalyticEvent('create_acct_location_step6');
  });

  return { isSigningIn, hasFailed, forgetFailure: () => setHasFailed(false), signIn };
}
