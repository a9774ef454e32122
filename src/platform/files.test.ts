import { File } from 'expo-file-system';
import { fetchDocument, removePassedOn, saveDocument } from './files';

const arrive = async (address: string, place: unknown) => {
  (place as File).write(address);
  return place as File;
};

test('a document stays for the app that it was passed on to, until the next one', async () => {
  jest.spyOn(File, 'downloadFileAsync').mockImplementation(arrive);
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
  jest.spyOn(File, 'downloadFileAsync').mockImplementation(async (address, place) => {
    await new Promise<void>((resolve) => waiting.push(resolve));
    return arrive(address, place);
  });
  const saved = ['may', 'june'].map((address) => saveDocument(address, 'OTR.pdf'));
  waiting.forEach((arrive) => arrive());
  const files = (await Promise.all(saved)).map((path) => new File(path));
  expect(files.map(({ name }) => name)).toEqual(['OTR.pdf', 'OTR 2.pdf']);
  expect(await Promise.all(files.map((file) => file.text()))).toEqual(['may', 'june']);
});

test.each([
  ['Android', 'Unable to download a file: response has status: 401', 401],
  ['an iPhone', 'Unable to download a file: response has status 401', 401],
  ['a broken line', 'Unable to download a file: timeout', undefined],
])('a failure tells its status, as %s words it', async (_, message, status) => {
  jest.spyOn(File, 'downloadFileAsync').mockRejectedValue(new Error(message));
  const failure = await saveDocument('https://x.example', 'OTR.pdf').catch((error) => error);
  expect(failure.failure?.status).toBe(status);
});
