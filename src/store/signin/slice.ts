import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldSetter } from '../fieldSetter';
import type { Credentials } from './types';

export interface LoginState {
  LOGIN_INFO: Credentials;
  /** Whether the last reset-link request named an account. */
  EMAIL_ID_EXIST: boolean | null;
  EMAIL_ID: string;
  PASSWORD_CHANGED: boolean;
  TOKEN_VALIDITY: boolean;
  isLoading: boolean;
  /** While true, the root shows no error sheet; so for `hideErrorMsg`. */
  isUpdatePassword: boolean;
  hideErrorMsg: boolean;
}

const initialState: LoginState = {
  LOGIN_INFO: { emailaddress: '', password: '' },
  EMAIL_ID_EXIST: null,
  EMAIL_ID: '',
  PASSWORD_CHANGED: false,
  TOKEN_VALIDITY: true,
  isLoading: false,
  isUpdatePassword: false,
  hideErrorMsg: false,
};

const set = fieldSetter<LoginState>();

export const loginSlice = createSlice({
  name: 'LOGIN_REDUCER',
  initialState,
  reducers: {
    setLoginInfo: set('LOGIN_INFO'),
    setUserExists(
      state,
      { payload }: PayloadAction<Pick<LoginState, 'EMAIL_ID_EXIST' | 'EMAIL_ID'>>,
    ) {
      state.EMAIL_ID_EXIST = payload.EMAIL_ID_EXIST;
      state.EMAIL_ID = payload.EMAIL_ID;
    },
    setPasswordChanged(state, { payload }: PayloadAction<Pick<LoginState, 'PASSWORD_CHANGED'>>) {
      state.PASSWORD_CHANGED = payload.PASSWORD_CHANGED;
    },
    setTokenValidity(state, { payload }: PayloadAction<Pick<LoginState, 'TOKEN_VALIDITY'>>) {
      state.TOKEN_VALIDITY = payload.TOKEN_VALIDITY;
    },
    setIsLoading: set('isLoading'),
    setUpdatePassword: set('isUpdatePassword'),
    setHideErrorMsg: set('hideErrorMsg'),
  },
});

export const {
  setLoginInfo,
  setUserExists,
  setPasswordChanged,
  setTokenValidity,
  setIsLoading,
  setUpdatePassword,
  setHideErrorMsg,
} = loginSlice.actions;
