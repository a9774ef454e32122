import { Paths, type Directory } from 'expo-file-system';
import { isOwnPdf } from './ownPdf';

beforeAll(() => {
  jest.spyOn(Paths, 'document', 'get').mockReturnValue({ uri: 'file:///data/files/' } as Directory);
});

it.each([
  ['file:///data/files/Rex report.pdf', true],
  ['file:///data/files/Rex%20report.PDF', true],
  ['file:///data/files/../secrets/key.pdf', false],
  ['file:///data/files/%2E%2E/secrets/key.pdf', false],
  ['file:///data/files/..%2Fsecrets/key.pdf', false],
  ['file:///data/files/store.json', false],
  ['file:///data/files/store.json?x=.pdf', false],
  ['https://elsewhere.example/data/files/a.pdf', false],
  ['a.pdf', false],
  ['', false],
])('%s is ours to open: %s', (path, own) => {
  expect(isOwnPdf(path)).toBe(own);
});
