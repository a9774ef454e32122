/*
 * Saves and fetches a document through the real file functions, then checks that `forgetTraces`
 * removes both and clears the tray.
 */
import { File, Paths, type DownloadTask } from 'expo-file-system';
import { dismissAllNotificationsAsync } from 'expo-notifications';
import { fetchDocument, saveDocument } from '@/platform/files';
import { forgetTraces } from './forgetTraces';

jest.mock('expo-notifications', () => ({
  setNotificationHandler() {},
  dismissAllNotificationsAsync: jest.fn(),
}));

test('documents and messages in the tray go, the app’s other files stay', async () => {
  const put = (place: unknown) => {
    (place as File).write('%PDF-1.7');
    return place as File;
  };
  // No download takes place: the task writes a small PDF header to its target, so that the files
  // exist beforehand and their absence proves the removal.
  jest
    .spyOn(File, 'createDownloadTask')
    .mockImplementation((_, place) => ({ downloadAsync: async () => put(place) }) as DownloadTask);
  const files = [
    new File(await saveDocument('https://x.example', 'Rex report.pdf')),
    new File(await fetchDocument('https://x.example', 'Rex report.pdf')),
    put(new File(Paths.document, 'store.json')),
  ];

  await forgetTraces();
  expect(files.map((file) => file.exists)).toEqual([false, false, true]);
  expect(dismissAllNotificationsAsync).toHaveBeenCalled();
});
