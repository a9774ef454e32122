import type * as Notifications from 'expo-notifications';

export interface Notice {
  id: string;
  title: string;
  body: string;
  /** Comes back with the push messages when the notice is pressed. */
  data: Record<string, unknown>;
}

let loading: Promise<typeof Notifications> | undefined;

/** The system's notifications, set to show also while the app is open. */
export function loadNotifications(): Promise<typeof Notifications> {
  loading ??= import('expo-notifications').then((notifications) => {
    notifications.setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: true,
        shouldSetBadge: false,
      }),
    });
    return notifications;
  });
  return loading;
}

/** Posts a notice on the phone itself, where the user allows notifications. */
export async function showNotice({ id, ...content }: Notice): Promise<void> {
  const { getPermissionsAsync, scheduleNotificationAsync } = await loadNotifications();
  if (!(await getPermissionsAsync()).granted) return;
  await scheduleNotificationAsync({ identifier: id, content, trigger: null });
}

/** Empties the phone's tray of the app's notices and push messages. */
export async function removeNotices(): Promise<void> {
  await (await loadNotifications()).dismissAllNotificationsAsync();
}
