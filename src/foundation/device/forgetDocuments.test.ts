/*
 * Runs `forgetDocuments` against a faked document folder and notification tray, each holding one
 * thing that must go and one that must stay.
 */
import { Paths, type Directory } from 'expo-file-system';
import { forgetDocuments } from './forgetDocuments';

const dismissed: string[] = [];
jest.mock('expo-notifications', () => ({
  setNotificationHandler() {},
  getPresentedNotificationsAsync: async () => [
    { request: { identifier: 'document', content: { data: { CustomAction: 'openfile' } } } },
    { request: { identifier: 'reminder', content: { data: null } } },
  ],
  dismissNotificationAsync: async (id: string) => void dismissed.push(id),
}));

test('saved documents go with their notices, the app’s other files and messages stay', async () => {
  const folder = 'file:///data/files/';
  const files = ['Rex report.pdf', 'store.json'].map((name) => ({
    uri: folder + name,
    delete: jest.fn(),
  }));
  jest
    .spyOn(Paths, 'document', 'get')
    .mockReturnValue({ uri: folder, list: () => files } as unknown as Directory);

  await forgetDocuments();
  // Counts deletions per file: one for the PDF, none for the store.
  expect(files.map((file) => file.delete.mock.calls.length)).toEqual([1, 0]);
  expect(dismissed).toEqual(['document']);
});
