import { Paths, type Directory } from 'expo-file-system';
import { dismissAllNotificationsAsync } from 'expo-notifications';
import { forgetTraces } from './forgetTraces';

jest.mock('expo-notifications', () => ({
  setNotificationHandler() {},
  dismissAllNotificationsAsync: jest.fn(),
}));

test('saved documents and messages in the tray go, the app’s other files stay', async () => {
  const folder = 'file:///data/files/';
  const files = ['Rex report.pdf', 'store.json'].map((name) => ({
    uri: folder + name,
    delete: jest.fn(),
  }));
  jest
    .spyOn(Paths, 'document', 'get')
    .mockReturnValue({ uri: folder, list: () => files } as unknown as Directory);

  await forgetTraces();
  expect(files.map((file) => file.delete.mock.calls.length)).toEqual([1, 0]);
  expect(dismissAllNotificationsAsync).toHaveBeenCalled();
});
