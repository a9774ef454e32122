import { File, Paths, type DownloadTask } from 'expo-file-system';
import { fetchDocument, removePassedOn, saveDocument } from './files';

const pdf = (address: string) => `%PDF-1.7 ${address}`;

/** What the line brings from an address: a PDF at once, unless the test says otherwise. */
const bring = (load: (address: string) => Promise<string> = async (address) => pdf(address)) =>
  jest.spyOn(File, 'createDownloadTask').mockImplementation(
    (address, place) =>
      ({
        async downloadAsync() {
          (place as File).write(await load(address));
          return place;
        },
      }) as DownloadTask,
  );

test('a document stays for the app that it was passed on to, until the next one', async () => {
  bring();
  const first = new File(await fetchDocument('https://x.example/1', 'Max.pdf'));
  expect(first.name).toBe('Max.pdf');
  expect(first.exists).toBe(true);
  const second = new File(await fetchDocument('https://x.example/2', 'Ollie.pdf'));
  expect([first.exists, second.exists]).toEqual([false, true]);
  removePassedOn();
  expect(second.exists).toBe(false);
});

test('two documents of one name, side by side, are both kept', async () => {
  const waiting: (() => void)[] = [];
  bring(async (address) => {
    await new Promise<void>((resolve) => waiting.push(resolve));
    return pdf(address);
  });
  const saved = ['may', 'june'].map((address) => saveDocument(address, 'OTR.pdf'));
  waiting.forEach((arrive) => arrive());
  const files = (await Promise.all(saved)).map((path) => new File(path));
  expect(files.map(({ name }) => name)).toEqual(['OTR.pdf', 'OTR 2.pdf']);
  expect(await Promise.all(files.map((file) => file.text()))).toEqual(['may', 'june'].map(pdf));
});

test.each([
  ['Android', 'Unable to download a file: HTTP 401', 401],
  ['an iPhone', 'Unable to download a file: server returned HTTP 401', 401],
  ['a broken line', 'Unable to download a file: timeout', undefined],
])('a failure tells its status, as %s words it', async (_, message, status) => {
  bring(() => Promise.reject(new Error(message)));
  const failure = await saveDocument('https://x.example', 'OTR.pdf').catch((error) => error);
  expect(failure.failure?.status).toBe(status);
});

test('a page in place of a document is none', async () => {
  bring(async () => '<html>The dog ate our website</html>');
  await expect(saveDocument('https://x.example', 'Gone.pdf')).rejects.toThrow();
  expect(new File(Paths.document, 'Gone.pdf').exists).toBe(false);
});
