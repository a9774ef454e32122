import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';

interface ChangePassword {
  OldPassword: string;
  NewPassword: string;
  ConfirmPassword: string;
  /** With "extranet\" in front. */
  UserName: string;
  isUserExists: boolean;
  /** Gets false when the service refused the change. */
  onChangePasswordSuccess: (isChanged: boolean) => void;
  onChangePasswordError: () => void;
}

/** Changes the password of the online account. */
export const initChangePassword = request(
  'MY_PETS_SETTINGS_REDUCER/initChangePassword',
  function* initFetchChangePasswordWorker({
    onChangePasswordSuccess,
    onChangePasswordError,
    ...passwords
  }: ChangePassword) {
    const { data, failure } = yield* callApi<boolean>({
      url: API_URLS.CHANGE_PASSWORD,
      data: passwords,
    });
    if (failure) return onChangePasswordError();
    onChangePasswordSuccess(data);
  },
);
