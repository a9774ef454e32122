import * as system from 'expo-notifications';
import { Linking } from 'react-native';
import { takeLaunchLink } from './links';
import { onPushMessage, takeLaunchNotification } from './pushMessages';

jest.mock('expo-notifications', () => ({
  setNotificationHandler: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(),
  addNotificationReceivedListener: jest.fn(),
}));

const notifications = jest.mocked(system);

const notification = (identifier: string, content: object, date = 1) =>
  ({ date, request: { identifier, content } }) as system.Notification;

const press = (pressed: system.Notification) =>
  ({ notification: pressed }) as system.NotificationResponse;

it('hands out the launch link once', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('lorvane://ResetPassword?token=1');
  await expect(takeLaunchLink()).resolves.toBe('lorvane://ResetPassword?token=1');
  await expect(takeLaunchLink()).resolves.toBeNull();
});

it('hands out each pressed notification once, and silent ones as they come', async () => {
  const listener = jest.fn();
  const launch = notification('1', { title: 'Time to go', data: { CustomAction: 'navigate' } });
  notifications.getLastNotificationResponse.mockReturnValue(press(launch));
  const subscription = { remove: jest.fn() };
  notifications.addNotificationResponseReceivedListener.mockReturnValue(subscription);
  notifications.addNotificationReceivedListener.mockReturnValue(subscription);

  await expect(takeLaunchNotification()).resolves.toMatchObject({
    title: 'Time to go',
    CustomAction: 'navigate',
    pressAction: 'default',
  });
  await expect(takeLaunchNotification()).resolves.toBeNull();

  const stop = onPushMessage(listener);
  await new Promise(process.nextTick);
  const [[pressed]] = notifications.addNotificationResponseReceivedListener.mock.calls;
  const [[received]] = notifications.addNotificationReceivedListener.mock.calls;
  pressed(press(launch));
  received(notification('2', { title: 'Shown by the system', data: {} }));
  expect(listener).not.toHaveBeenCalled();
  pressed(press(notification('1', { title: 'A newer one in its place' }, 2)));
  expect(listener).toHaveBeenLastCalledWith(
    expect.objectContaining({ title: 'A newer one in its place' }),
  );
  received(notification('3', { title: null, body: null, data: { CustomAction: 'navigate' } }));
  expect(listener).toHaveBeenCalledWith(expect.objectContaining({ pressAction: 'silent' }));

  stop();
  expect(subscription.remove).toHaveBeenCalledTimes(2);
});
