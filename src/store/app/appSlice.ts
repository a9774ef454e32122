import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldSetter } from '../fieldSetter';
import type { Notification } from '../notifications/types';
import { setIsAuthorized } from './persistSlice';
import {
  RESCHEDULE_ALLOWED_REASON_ID_LIST,
  VETRIX_VISIT_TYPES,
  type VetrixVisitType,
} from './visitTypes';

export interface UpgradeButton {
  type: 'link' | 'remind' | 'skip';
  title: string;
  url?: string;
}

/** The reply of the remote upgrade function. */
export interface UpgradeData {
  data: {
    isUpdateAvailable?: boolean;
    info?: {
      type?: 'force' | 'optional' | (string & {});
      title?: string;
      description?: string;
      buttons?: UpgradeButton[];
    };
  } | null;
}

/** The state of the app as a whole, for one run. */
export interface AppState {
  FIREBASE_CONFIG: Record<string, unknown>;
  IS_SPLASH_LOADED: boolean;
  IS_LOGGED_OUT: boolean;
  /** Why the app has signed out by itself. */
  SIGN_OUT_REASON: string;
  SHOW_TOAST: boolean;
  TOAST_MESSAGE: string;
  APP_IS_UNDER_MAINTENANCE: boolean;
  IS_TESTING_SERVER: boolean;
  IS_RESPONSE_HOOK_INSTALLED: boolean;
  FIRST_TIME_POPUP: boolean;
  /** What is held until an answer comes: the page in front with its ways out, after a while the page alone. */
  HELD: 'all' | 'page' | null;
  RESCHEDULE_ALLOWED_REASON_ID_LIST: readonly number[];
  VETRIX_VISIT_TYPES: readonly VetrixVisitType[];
  /** The push message being handled. */
  NOTIFICATION: Notification | null;
  ExpandedAppointmentId: string;
  APP_FORCE_UPGRADE: UpgradeData;
}

const initialState: AppState = {
  FIREBASE_CONFIG: {},
  IS_SPLASH_LOADED: false,
  IS_LOGGED_OUT: false,
  SIGN_OUT_REASON: '',
  SHOW_TOAST: false,
  TOAST_MESSAGE: '',
  APP_IS_UNDER_MAINTENANCE: false,
  IS_TESTING_SERVER: false,
  IS_RESPONSE_HOOK_INSTALLED: false,
  FIRST_TIME_POPUP: true,
  HELD: null,
  RESCHEDULE_ALLOWED_REASON_ID_LIST,
  VETRIX_VISIT_TYPES,
  NOTIFICATION: null,
  ExpandedAppointmentId: '',
  APP_FORCE_UPGRADE: { data: null },
};

const set = fieldSetter<AppState>();

export const appSlice = createSlice({
  name: 'APP_REDUCER',
  initialState,
  reducers: {
    setFirebaseRC: set('FIREBASE_CONFIG'),
    setIsSplashLoaded: set('IS_SPLASH_LOADED'),
    setIsLoggedOut: set('IS_LOGGED_OUT'),
    setSignOutReason: set('SIGN_OUT_REASON'),
    setAppIsUnderMaintenance: set('APP_IS_UNDER_MAINTENANCE'),
    setToast(state, { payload }: PayloadAction<{ show: boolean; message: string }>) {
      state.SHOW_TOAST = payload.show;
      state.TOAST_MESSAGE = payload.message;
    },
    setIsTestingServer: set('IS_TESTING_SERVER'),
    setIsResponseHookInstalled: set('IS_RESPONSE_HOOK_INSTALLED'),
    setIsPopupLoaded: set('FIRST_TIME_POPUP'),
    setHeld: set('HELD'),
    setNotification: set('NOTIFICATION'),
    setExpandedAppointmentId: set('ExpandedAppointmentId'),
    setAppForceUpgradeData: set('APP_FORCE_UPGRADE'),
    reset: ({
      IS_SPLASH_LOADED,
      IS_RESPONSE_HOOK_INSTALLED,
      FIRST_TIME_POPUP,
      HELD,
      NOTIFICATION,
    }) => ({
      ...initialState,
      IS_SPLASH_LOADED,
      IS_RESPONSE_HOOK_INSTALLED,
      FIRST_TIME_POPUP,
      HELD,
      NOTIFICATION,
    }),
  },
  extraReducers: (builder) => {
    builder.addCase(setIsAuthorized, (state) => {
      state.SIGN_OUT_REASON = '';
    });
  },
});

export const {
  setFirebaseRC,
  setIsSplashLoaded,
  setIsLoggedOut,
  setSignOutReason,
  setAppIsUnderMaintenance,
  setToast,
  setIsTestingServer,
  setIsResponseHookInstalled,
  setIsPopupLoaded,
  setHeld,
  setNotification,
  setExpandedAppointmentId,
  setAppForceUpgradeData,
  reset: resetApp,
} = appSlice.actions;
