import { select } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { UNSURE } from '@/foundation/tables/messages';
import { change, isRefusal, type ChangeRequest, type Failure } from '../../api';
import { request } from '../../request';
import { opensWith } from '../../signin/findAccount';
import type { UserInfo } from '../../signin/types';
import type { RootState } from '../../slices';

interface Passwords {
  OldPassword: string;
  NewPassword: string;
  ConfirmPassword: string;
  /** With "extranet\" in front. */
  UserName: string;
  isUserExists: boolean;
}

interface ChangePassword extends Passwords {
  onChangePasswordSuccess: () => void;
  /** The status is 200 when the service refused the change. */
  onChangePasswordError: (failure: Failure) => void;
}

/** By sign-in, the last try whose old password proved to be mistyped: to look for it again would lock the account. */
const mistyped = new WeakMap<UserInfo, string>();

/** Changes the password of the online account. */
export const initChangePassword = request(
  'MY_PETS_SETTINGS_REDUCER/initChangePassword',
  function* initFetchChangePasswordWorker({
    onChangePasswordSuccess,
    onChangePasswordError,
    ...passwords
  }: ChangePassword) {
    const { USER_INFO, USER_PROFILE } = yield* select((state: RootState) => state.PERSIST_REDUCER);
    const signIn = USER_INFO!;
    /** The password that the client has typed, or the one that an earlier try has put in its place. */
    let present = passwords.OldPassword;

    /** Wrong passwords, none of which is tried again: each one counts towards the lock. */
    const wrong = new Set<string>();
    function* opens(password: string) {
      if (wrong.has(password)) return false;
      const isRight = yield* opensWith(USER_PROFILE?.AccountNumber, passwords.UserName, password);
      if (isRight === false) wrong.add(password);
      return isRight;
    }

    function* find({ data }: ChangeRequest) {
      const { OldPassword, NewPassword } = data as Passwords;
      const tried = JSON.stringify(data);
      if (tried === mistyped.get(signIn)) return 'not done';
      // The old password first: it is right as long as nothing was changed.
      const isUnchanged = yield* opens(OldPassword);
      if (isUnchanged) return 'not done';
      const isTaken = isUnchanged === false ? yield* opens(NewPassword) : undefined;
      if (isTaken === undefined) return 'unknown';
      if (isTaken && NewPassword === passwords.NewPassword) return { data: true };
      // An earlier try has changed the password, and now the client wants yet another one.
      if (isTaken) present = NewPassword;
      else mistyped.set(signIn, tried);
      return 'not done';
    }

    const save = () =>
      change<boolean>(
        {
          url: API_URLS.CHANGE_PASSWORD,
          // Read when the request goes out: by then `find` has learned which password counts.
          get data() {
            return { ...passwords, OldPassword: present };
          },
        },
        {
          find,
          isDone: Boolean,
          isRefusalTold: true,
          // Most often the old password was mistyped, and each wrong one that is tried counts towards the lock.
          finalAnswer: 'no',
          unsure: UNSURE.PASSWORD,
        },
      );

    let { failure, sent } = yield* save();
    // The services may have told of an earlier try only once they had refused this one.
    const wasOutdated = (sent.data as Passwords).OldPassword !== present;
    if (failure && isRefusal(failure) && wasOutdated) ({ failure } = yield* save());
    if (failure) return onChangePasswordError(failure);
    onChangePasswordSuccess();
  },
);
