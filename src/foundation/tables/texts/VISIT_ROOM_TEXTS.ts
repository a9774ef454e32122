/** The words of the room in which a virtual visit takes place. */
export const VISIT_ROOM_TEXTS = {
  CAMERA_PERMISSION_ERROR: 'Enable camera and microphone access',
  BODY_PERMISSION_CAMERA: 'To start the visit, Lorvane needs access to your camera and microphone.',
  GO_TO_SETTINGS: 'Go to settings',
  PROVIDER_WILL_BE_HERE: 'Your provider will be here shortly',
  CAMERA_ERROR: 'Camera Error',
  BODY_CAMERA: 'The camera has stopped working. Please click "Retry" to reconnect',
  CANCEL: 'Cancel',
  RETRY: 'Retry',
} as const;
