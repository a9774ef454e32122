import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { BiometryType } from '@/platform/biometrics';
import type { GuestBooking } from '../booking/types';
import { fieldSetter } from '../fieldSetter';
import type { HospitalRecord } from '../hospitals/types';
import type { UserProfile } from '../profile/types';
import type { UserInfo } from '../signin/types';

/** What outlives the app: who is signed in, and what was chosen on this device. */
export interface PersistState {
  /** The environment's name; picks the addresses and keys of the remote configuration. */
  ENV?: string;
  TOGGLE_CHECKBOX: boolean;
  VISIT_TYPE_POPUP: boolean;
  WHO_ARE_SCHEDULE_POPUP: boolean;
  IS_AUTHORIZED: boolean;
  IS_BIOMETRICS_CONFIRMED: boolean;
  /** How often the rating prompt was shown for `APP_VERSION`. */
  DISPLAYED_RATING_POPUP: number;
  /** The version for which the push token was last set again on Android. */
  ANDROID_APP_VERSION: string;
  APP_VERSION: string | number;
  BIOMETRIC_AUTH: boolean;
  SKIP_BIOMETRIC_AUTH: boolean;
  BIOMETRIC_VISIBLE: boolean;
  BIOMETRIC_CHECK: boolean;
  REFERER: string;
  BIOMETRIC_TYPE: BiometryType | '';
  BIOMETRIC_ENABLED_STATUS: boolean;
  PUSH_NOTIFICATION_ENABLED: boolean;
  BIOMETRIC_TOGGLE_STATUS: boolean;
  /** Read by nothing: the phone itself is asked. */
  IS_SENSOR_AVAILABLE: boolean;
  USER_INFO: UserInfo | null;
  USER_PROFILE: UserProfile | null;
  PROFILE_UPDATED: boolean;
  IS_LOCATION_ENABLED: boolean;
  REMEMBER_ME: boolean;
  LOGIN_INFO: { emailaddress: string };
  LOCKED_ACCOUNT_DETAILS: { INCORRECT_ATTEMPTS: number; ACCOUNTS_LOCKED_ON_TIME: string | null };
  GUEST_USER_CREATED_APPOINTMENTS: GuestBooking[];
  ANDROID_NOTIFICATION_ALERT: boolean;
  OPTIONAL_UPGRADE_SKIPED_VERSIONS: string[];
  OWNING_HOSPITAL: HospitalRecord | null;
  RECORD_POPUP_CLICKED_DATE: string;
  onBoardinDone: boolean;
}

const LOCKED_AFTER_ATTEMPTS = 4;

function thirtyDaysAgo() {
  const day = new Date();
  day.setDate(day.getDate() - 30);
  return day.toString();
}

const initialState: PersistState = {
  ENV: 'prod',
  TOGGLE_CHECKBOX: false,
  VISIT_TYPE_POPUP: true,
  WHO_ARE_SCHEDULE_POPUP: true,
  IS_AUTHORIZED: false,
  IS_BIOMETRICS_CONFIRMED: false,
  DISPLAYED_RATING_POPUP: 0,
  ANDROID_APP_VERSION: '',
  APP_VERSION: 0,
  BIOMETRIC_AUTH: false,
  SKIP_BIOMETRIC_AUTH: false,
  BIOMETRIC_VISIBLE: false,
  BIOMETRIC_CHECK: false,
  REFERER: '',
  BIOMETRIC_TYPE: '',
  BIOMETRIC_ENABLED_STATUS: false,
  PUSH_NOTIFICATION_ENABLED: false,
  BIOMETRIC_TOGGLE_STATUS: false,
  IS_SENSOR_AVAILABLE: false,
  USER_INFO: null,
  USER_PROFILE: null,
  PROFILE_UPDATED: false,
  IS_LOCATION_ENABLED: false,
  REMEMBER_ME: false,
  LOGIN_INFO: { emailaddress: '' },
  LOCKED_ACCOUNT_DETAILS: { INCORRECT_ATTEMPTS: 0, ACCOUNTS_LOCKED_ON_TIME: null },
  GUEST_USER_CREATED_APPOINTMENTS: [],
  ANDROID_NOTIFICATION_ALERT: false,
  OPTIONAL_UPGRADE_SKIPED_VERSIONS: [],
  OWNING_HOSPITAL: null,
  RECORD_POPUP_CLICKED_DATE: thirtyDaysAgo(),
  onBoardinDone: false,
};

/** What the device keeps when the user signs out. */
const KEPT_ON_RESET = [
  'ENV',
  'BIOMETRIC_AUTH',
  'SKIP_BIOMETRIC_AUTH',
  'BIOMETRIC_CHECK',
  'BIOMETRIC_TYPE',
  'BIOMETRIC_ENABLED_STATUS',
  'REMEMBER_ME',
  'PUSH_NOTIFICATION_ENABLED',
  'TOGGLE_CHECKBOX',
  'ANDROID_APP_VERSION',
  'ANDROID_NOTIFICATION_ALERT',
  'RECORD_POPUP_CLICKED_DATE',
  'onBoardinDone',
  'LOCKED_ACCOUNT_DETAILS',
] as const satisfies (keyof PersistState)[];

const set = fieldSetter<PersistState>();

export const persistSlice = createSlice({
  name: 'PERSIST_REDUCER',
  initialState,
  reducers: {
    setEnv: set('ENV'),
    setLoginInfo: set('LOGIN_INFO'),
    setIsAuthorized: set('IS_AUTHORIZED'),
    setBiometricsConfirmed: set('IS_BIOMETRICS_CONFIRMED'),
    setOwningHospitalInfo: set('OWNING_HOSPITAL'),
    setAppVersion: set('APP_VERSION'),
    setAndroidAppVersion: set('ANDROID_APP_VERSION'),
    setDisplayedRatingPopUp: set('DISPLAYED_RATING_POPUP'),
    setBiometricAuth: set('BIOMETRIC_AUTH'),
    setSkipBiometricAuth: set('SKIP_BIOMETRIC_AUTH'),
    setBiometricVisible: set('BIOMETRIC_VISIBLE'),
    setBiometricCheck: set('BIOMETRIC_CHECK'),
    setReferer: set('REFERER'),
    setBiometricType: set('BIOMETRIC_TYPE'),
    setBiometricEnabledStatus: set('BIOMETRIC_ENABLED_STATUS'),
    setPushNotificationEnable: set('PUSH_NOTIFICATION_ENABLED'),
    setBiometricToggleStatus: set('BIOMETRIC_TOGGLE_STATUS'),
    setSensorAvailable: set('IS_SENSOR_AVAILABLE'),
    setLoggedInInfo(state, { payload }: PayloadAction<Pick<PersistState, 'USER_INFO'>>) {
      state.USER_INFO = payload.USER_INFO;
    },
    setProfile: set('USER_PROFILE'),
    setProfileUpdated: set('PROFILE_UPDATED'),
    setRememberMe: set('REMEMBER_ME'),
    setCheckboxToggleStatus: set('TOGGLE_CHECKBOX'),
    setDeviceLocationStatus: set('IS_LOCATION_ENABLED'),
    setIncorrectAccountCreateAttempts(
      state,
      { payload: { numberOfAttempts } }: PayloadAction<{ numberOfAttempts: number }>,
    ) {
      state.LOCKED_ACCOUNT_DETAILS = {
        INCORRECT_ATTEMPTS: numberOfAttempts,
        ACCOUNTS_LOCKED_ON_TIME: numberOfAttempts >= LOCKED_AFTER_ATTEMPTS ? `${Date.now()}` : null,
      };
    },
    updateGuestUserCreatedAppointments(
      state,
      { payload }: PayloadAction<{ appointmentData: GuestBooking[]; appointmentType?: string }>,
    ) {
      state.GUEST_USER_CREATED_APPOINTMENTS = payload.appointmentData;
    },
    setVisitTypePopupLoaded: set('VISIT_TYPE_POPUP'),
    setWhoAreSchedulingPopupLoaded: set('WHO_ARE_SCHEDULE_POPUP'),
    setAndroidNotificationAlert: set('ANDROID_NOTIFICATION_ALERT'),
    setOptionalUpgradeSkipedVersion: set('OPTIONAL_UPGRADE_SKIPED_VERSIONS'),
    setOnboardinDone: set('onBoardinDone'),
    setRecordPopupData: set('RECORD_POPUP_CLICKED_DATE'),
    reset(state) {
      const kept = Object.fromEntries(KEPT_ON_RESET.map((field) => [field, state[field]]));
      return { ...initialState, ...kept };
    },
  },
});

export const {
  setEnv,
  setLoginInfo,
  setIsAuthorized,
  setBiometricsConfirmed,
  setOwningHospitalInfo,
  setAppVersion,
  setAndroidAppVersion,
  setDisplayedRatingPopUp,
  setBiometricAuth,
  setSkipBiometricAuth,
  setBiometricVisible,
  setBiometricCheck,
  setReferer,
  setBiometricType,
  setBiometricEnabledStatus,
  setPushNotificationEnable,
  setBiometricToggleStatus,
  setSensorAvailable,
  setLoggedInInfo,
  setProfile,
  setProfileUpdated,
  setRememberMe,
  setCheckboxToggleStatus,
  setDeviceLocationStatus,
  setIncorrectAccountCreateAttempts,
  updateGuestUserCreatedAppointments,
  setVisitTypePopupLoaded,
  setWhoAreSchedulingPopupLoaded,
  setAndroidNotificationAlert,
  setOptionalUpgradeSkipedVersion,
  setOnboardinDone,
  setRecordPopupData,
  reset: resetPersist,
} = persistSlice.actions;
