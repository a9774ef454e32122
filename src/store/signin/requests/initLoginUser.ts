import { call, delay, put, race, select, take, type SagaGenerator } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { constants } from '@/foundation/tables/messages';
import { PATIENCE } from '@/platform/timeLimit';
import { isRefusal, type Answer } from '../../api';
import { answer } from '../../api/callApi';
import { setIsLoggedOut, setToast } from '../../app/appSlice';
import { setIsAuthorized, setLoggedInInfo } from '../../app/persistSlice';
import { request } from '../../request';
import type { RootState } from '../../slices';
import type { Credentials, UserInfo } from '../types';

interface LoginUser {
  /** The name is an e-mail address, or "extranet\" and a portal name. */
  LOGIN_INFO: Credentials;
  /** May also come after a failure without a reply: services may need longer than a form is held. */
  onSuccess: (reply: UserInfo) => void;
  /** Gets the reply when the service refused, be it an empty one; nothing when it failed or didn't answer. */
  onFailure: (reply?: UserInfo) => void;
}

type Reply = Answer<UserInfo | null>;

const signedIn = (state: RootState) => state.PERSIST_REDUCER.USER_INFO;

/** Signs a user in and keeps the reply. The screen decides whether the user is let in. */
export const initLoginUser = request(
  'LOGIN_REDUCER/initLoginUser',
  function* initLoginApisWorker({ LOGIN_INFO, onSuccess, onFailure }: LoginUser) {
    const before = yield* select(signedIn);
    const asking = ask(LOGIN_INFO);
    const { reply } = yield* race({ reply: call(() => asking), late: delay(PATIENCE) });
    // Somebody has signed in meanwhile.
    if ((yield* select(signedIn)) !== before) return;

    if (reply?.data?.Token) return yield* keep(reply.data, onSuccess);
    yield* put(setIsAuthorized(false));
    if (reply && !reply.failure) return onFailure(reply.data || {});
    // The form has words for a refusal. Only this status says that the password is wrong: a kept one is forgotten.
    if (reply && isRefusal(reply.failure)) {
      return onFailure(reply.failure.status === 401 ? { ValidUser: false } : {});
    }
    yield* put(setToast({ show: true, message: constants.TOAST_MESSAGE }));
    onFailure();
    if (!reply) yield* put(awaitLateReply({ asking, onSuccess }));
  },
);

interface LateReply extends Pick<LoginUser, 'onSuccess'> {
  asking: Promise<Reply>;
}

/** A reply that comes later still counts, until somebody tries to sign in anew. */
const awaitLateReply = request(
  'LOGIN_REDUCER/awaitLateReply',
  function* awaitLateReplyWorker({ asking, onSuccess }: LateReply): SagaGenerator<void> {
    const { reply } = yield* race({ reply: call(() => asking), another: take(initLoginUser) });
    if (reply?.data?.Token) yield* keep(reply.data, onSuccess);
  },
);

async function ask({ emailaddress, password }: Credentials): Promise<Reply> {
  if (!emailaddress || !password) return { data: null };
  return answer({
    url: API_URLS.VALIDATE_USER,
    data: { Username: emailaddress, Password: password },
    isQuiet: true,
  });
}

function* keep(USER_INFO: UserInfo, onSuccess: LoginUser['onSuccess']) {
  yield* put(setLoggedInInfo({ USER_INFO }));
  yield* put(setIsLoggedOut(false));
  onSuccess(USER_INFO);
}
