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

/** Takes back the notices whose data says so. */
export async function removeNotices(isGone: (data: Notice['data']) => boolean): Promise<void> {
  const { getPresentedNotificationsAsync, dismissNotificationAsync } = await loadNotifications();
  for (const { request } of await getPresentedNotificationsAsync()) {
    if (isGone(request.content.data ?? {})) await dismissNotificationAsync(request.identifier);
  }
}
