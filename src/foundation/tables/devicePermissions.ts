export interface DevicePermission {
  title: string;
  /** Granted; the screen fills it in. */
  status: boolean;
  ptype: 'location' | 'camera' | 'microPhone' | 'notification';
  /** Spoken after "Enabled" or "Disabled". */
  hint: string;
  label: string;
}

export const DEVICE_PERMISSION_ITEMS: readonly Readonly<DevicePermission>[] = [
  {
    title: 'Location services',
    status: false,
    ptype: 'location',
    hint: 'on this device. Opens device settings.',
    label: 'Location services',
  },
  {
    title: 'Camera access',
    status: false,
    ptype: 'camera',
    hint: 'on this device. Opens device settings.',
    label: 'Camera access',
  },
  {
    title: 'Microphone access',
    status: false,
    ptype: 'microPhone',
    hint: 'on this device. Opens device settings.',
    label: 'Microphone access',
  },
  {
    title: 'Push notifications',
    status: false,
    ptype: 'notification',
    hint: 'on this device. Opens device settings',
    label: 'Push notifications',
  },
];

export const DevicePermissionsConstants = {
  noThanksHint: 'Closes the dialog without changing permissions',
  closeBtnAccessibilityHint: 'Closes the update permissions Dropsheet',
  /** Followed by "enable" or "disable" and the permission's title. */
  dropSheetContentText: 'Please tap below to',
  dropSheetButtonText: 'Update settings',
  dropSheetHeadingTitle: 'Update device permissions',
  backBunHintText: 'Tap here to go to previous screen.',
  NoThanksLabel: 'No thanks',
  Close: 'Close',
  alertTitle: 'Location services are off',
  alertMessage: 'To use location service, you must enable in the Location Services settings',
} as const;
