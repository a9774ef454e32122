const toAnswer = (permission: NotificationPermission) => ({
  granted: permission === 'granted',
  canAskAgain: permission === 'default',
});

/** The browser's own permission is all that a page has of notifications. */
export const loadNotifications = async () => ({
  getPermissionsAsync: async () => toAnswer(Notification.permission),
  requestPermissionsAsync: async () => toAnswer(await Notification.requestPermission()),
});

export const showNotice = async () => undefined;

export const removeNotices = async () => undefined;
