import { settings } from '@/foundation/settings';

/** The words of signing in, password help and the biometric sheets. */
export const LoginTexts = {
  ENTER_EMAIL_ADDRESS: 'Enter email address',
  ENTER_USERNAME_EMAIL: 'Enter username',
  ENTER_PASSWORD: 'Enter password',
  EMAIL_ADDRESS: 'Username',
  PASSWORD: 'Password',
  REMEMBER_ME: 'Remember me',
  CANCEL: 'Cancel',
  INVALID_PASSWORD:
    'Oops! The form could not be processed. Please enter your password and try again.',
  USERNAME_RULE:
    'Username can only contain letters (A–Z, a–z), numbers (0–9), and the following special characters ( - _ @ . / \\ ).',
  USERNAME_RULE_SPOKEN:
    'Username can only contain letters (Capital A to Z, small a to z), numbers (0 to 9), and the following special characters ( hyphen. underscore. @. dot. / \\ )',
  LOGIN: 'Log in',
  RETURN_TO_LOGIN: 'Return to login',
  LOCKED_ACCOUNT:
    "For your security, your account has been locked. An email has been sent with information on how to unlock your account. If you don't receive the email, please contact customer support at ",
  UPDATE_YOUR_PASSWORD: 'Update your password',
  RESET_PASSWORD:
    'Let’s reset your password. Pick something you’ll remember, but not a password you’ve used before.',
  CREATE_PASSWORD_PLACEHOLDER: 'New password',
  CONFIRM_PASSWORD_PLACEHOLDER: 'Confirm new password',
  NEXT: 'Update',
  PASSWORD_RULES_ERROR_MSG:
    'Password must contain 9-64 characters, 1 uppercase (A-Z), 1 lowercase (a-z), 1 number (0-9) and 1 special character ( ! @ # $ % ^ & * ).',
  PASSWORDS_DO_NOT_MATCH: 'Your passwords do not match.',
  PASSWORD_REFUSED: "Sorry, Something's not right. Try with a different password.",
  ERROR_MESSAGE: 'Your session has expired.',
  SUCCESS_MESSAGE: 'Your password has been reset successfully.',
  /** The answer to the first try got lost, and another password was typed since. */
  RESET_AT_FIRST_TRY:
    'Your password was reset on your first try. Log in with the one you entered then.',
  SUCCESS: 'Success!',
  OKAY: 'Okay',
  WHOOPS: 'Whoops!',
  MIGRATED_USER_WELCOME_MSG: 'Welcome to your paw-some new MyLorvane experience',
  GET_READY_RESET_PASSWORD:
    'Get ready for a new and improved MyLorvane. To start, please quickly reset your password.',
  USE_EMAIL_WILL_SEND_LINK: 'Just use your MyLorvane email and we’ll send you a link.',
  SEND_MY_RESET_LINK: 'Send my reset link',
  FORGOT_EMAIL_LORVANE: 'Forgot your MyLorvane email?',
  NEED_HELP_FINDING_EMAIL: 'Need help finding your MyLorvane email?',
  QUICK_TIPS: 'Quick tips:',
  TRY_EMAIL_GET_ALL_EMAILS: 'Try the email that gets all of your Lorvane emails.',
  TRY_ASSOCIATED_EMAIL_ACCOUNTS: 'Try other emails that may be associated with your account.',
  CONTACT_LORVANE_SUPPORT: 'If you still need help, please \ncontact Lorvane customer support.',
  SUPPORT_HOTLINE: 'Support hotline:',
  SUPPORT_NUMBER: settings.supportNumber,
  SENT: 'Sent!',
  LOOK_FOR_EMAIL_RESET_LINK: 'Look for an email with a password reset link in your inbox.',
  IF_YOU_STILL_NEED_HELP: 'If you still need help, please contact Lorvane',
  LOGIN_TO_LORVANE_TITLE: 'Log in to your account',
  LOGIN_HELP: 'Log-in help',
  FORGOT_PASSWORD_HELP: 'Forgot password',
  CREATE_LORVANE_ACCOUNT: 'Create your Lorvane account',
  SCHEDULE_APPOINTMENT: 'Make an appointment',
  FIND_LORVANE_LOCATION: 'Find Lorvane location',
  TERMS: 'Terms and conditions',
  PRIVACY: 'Privacy statement',
  HMM: 'Hmm...',
  LOGIN_ERROR: ' something’s not quite right. Please check your info and try again.',
  FORM_INCOMPLETE:
    'The form could not be processed. Please enter your email and password and try again.',
  BIOMETRICS_NEED_USERNAME: 'To use biometric sign-in, please enter your email or username.',
  FACE_ID_IOS_HEADER: 'Log in faster with Face ID',
  FACE_ID_IOS_CONTENT:
    'Next time you log in, you won’t need to use your password. Disable at any time in the account section of the app.',
  TOUCH_ID_IOS_HEADER: 'Log in faster with Touch ID',
  TOUCH_ID_IOS_CONTENT:
    'When Touch ID is enabled, you can log in without entering your password. Disable at any time in your password and security settings.',
  FACE_ID_ANDROID_CONTENT:
    'When biometrics are enabled, you can log in without entering your password. Disable at any time in your password and security settings.',
  TOUCH_ID_ANDROID_HEADER: 'Log in faster with biometrics',
  ENABLE_FACE_ID_IOS: 'Enable Face ID',
  ENABLE_TOUCH_ID_IOS: 'Enable Touch ID',
  ENABLE_TOUCH_ID_ANDROID: 'Enable biometrics',
  NO_THANKS: 'No thanks',
  RE_ENABLE_FACE_ID_IOS_HEADER: 'Please re-enable Face ID',
  RE_ENABLE_FACE_ID_IOS_CONTENT:
    'Face ID has been disabled in your system settings. Go to settings to enable Face ID.',
  RE_ENABLE_TOUCH_ID_IOS_HEADER: 'Please re-enable Touch ID',
  RE_ENABLE_TOUCH_ID_IOS_CONTENT:
    'Touch ID has been disabled in your system settings. Go to settings to enable Touch ID.',
  RE_ENABLE_FACE_ID_ANDROID_CONTENT:
    'Biometrics have been disabled in your system settings. Go to settings to enable biometrics.',
  RE_ENABLE_FACE_ID_ANDROID_HEADER: 'Please re-enable biometrics',
  RE_ENABLE_BIOMETRICS: 'Update settings',
  STILL_STUMPED_GIVE_US: 'Still stumped? Give us a call at ',
  HELP_LINE_NUMBER: `${settings.supportNumber}.`,
  TRY_USING_THE_EMAIL:
    'Try using the email address you used when you first set up your Lorvane account.',
  TRY_USING_A_USERNAME: 'Try using a username that’s not in an email address format.',
  NEED_HELP_FINDING_USERNAME: 'Need help finding your username?',
  NO_PROBLEM_HERE: 'No problem! Here are a couple tips:',
  BIOMETRICS_ENABLED: 'Biometrics enabled!',
  TOUCH_ID_ENABLED: 'Touch ID enabled!',
  FACE_ID_ENABLED: 'Face ID enabled!',
  WHOOPS_ERROR_MSG:
    'Whoops That email isn’t in our system. Try a different email, contact support at the number below, or create your MyLorvane account now.',
  CUSTOMERSUPPORT: 'customer support at  ',
  FORGOTPASSWORDDECS:
    'Please enter your email address below. If a Lorvane account exists, we will send you a password reset link.',
  FORGOTPASSWORDERRORMSG:
    'That email isn’t in our system. Try a different email, contact support at the number',
  CREATELORVANEACCOUNT: 'create your MyLorvane account',
  EMAILSENT: 'Email sent',
  FORGOTPASSWORD_DESC: 'An email has been sent with instructions to reset your password.',
  EMAILADD: 'Email address',
  FORGOTPASSWORD: 'Forgot your password?',
  SUBMIT: 'Submit',
  YOUR_SESSION_EXPIRED: 'Your session has expired.',
  /** Follows `YOUR_SESSION_EXPIRED` when the client has changed something. */
  LAST_CHANGE: {
    MADE: 'Your last change was saved.',
    NOT_MADE: 'Your last change was not saved.',
    UNSURE: 'We couldn’t check whether your last change was saved.',
  },

  // Nothing reads the texts below.
  PASSWORD_HELP: 'Need help with your password?',
  INVALID_EMAIL: 'Please enter a valid email.',
  PASSWORD_RULES: [
    { id: 'minLength', value: 'Between 9-64 characters' },
    { id: 'capital', value: 'At least 1 uppercase letter (A-Z)' },
    { id: 'lowercase', value: 'At least 1 lowercase letter (a-z)' },
    { id: 'number', value: 'At least 1 number (0-9)' },
    { id: 'specialChar', value: '1 special character (!@#$%^&*)' },
  ],
  PASSWORD_RESET_SUCCESSFULLY: 'Your password has been reset successfully.',
  FACE_ID_ANDROID_HEADER: 'Log in faster with face recognition',
  EMAIL_INVALID: 'Hmm…looks like that’s not a valid email. Please try again.',
} as const;
