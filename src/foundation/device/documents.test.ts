/*
 * Covers the addresses and headers of document requests, the cleaning of file names and the
 * escaping in the map page. The configuration is mocked, so addresses are built without a stored
 * one.
 */
import { toFileName } from '@/platform/fileName';
import { documentHeaders, encodedAccessToken, getDownloadUrl } from './documents';
import { getEmbedMapHTMLContent, getJsonFromUrl } from './mapPage';

jest.mock('@/foundation/config', () => ({
  ...jest.requireActual('@/foundation/config'),
  // Without a name this gives undefined, which makes `getDownloadUrl` reject with an unknown
  // address.
  getMainAddress: async (name?: string) => name && `https://${name}.example/api/`,
}));

test.each([
  [1, 'MSRApi/DownloadMSRPdfFile'],
  [4, 'MyMedicalHistoryApi/GetPaperLiteDocumentsRecordCenter'],
  [7, 'PatientApi/DownloadRecordCenterPdfFile'],
])('documents of category %i', async (id, path) => {
  const query = [
    { key: 'listType', value: 'a b' },
    { key: 'accessToken', value: encodedAccessToken },
  ];
  // Values are written as given: the space in 'a b' stays, while the token was encoded beforehand.
  expect(await getDownloadUrl('prod', { id }, query)).toBe(
    `https://prod.example/api/${path}/?listType=a b&accessToken=%7B3d9e0a71-58b2-4e6f-91c4-2f7a6b0d8e53%7D`,
  );
  await expect(getDownloadUrl(undefined, { id }, query)).rejects.toThrow('unknown');
});

test('a document is asked for with all sign-in headers or with none', () => {
  const user = { Token: 'token', Key: 'key', ClientGuid: 'guid' };
  const headers = { Authorization: 'Bearer token', Key: 'key' };
  expect(documentHeaders(user)).toEqual(headers);
  expect(documentHeaders(user, true)).toEqual({ ...headers, ClientID: 'guid' });
  // An empty key counts as missing, so even the token is left out.
  expect(documentHeaders({ ...user, Key: '' }, true)).toBeUndefined();
});

test.each([
  ['Max.pdf', 'Max.pdf'],
  ['../../Max\\a:b\n.pdf', '_.._Max_a_b_.pdf'],
])('the name %j leads to no other folder', (name, safe) => expect(toFileName(name)).toBe(safe));

test('a hospital’s name can’t break out of the map page', async () => {
  const link = 'https://maps.example/maps?daddr=12%20Elm%20St&query_place_id=a1';
  expect(getJsonFromUrl(link)).toEqual({ daddr: '12 Elm St', query_place_id: 'a1' });
  expect(getJsonFromUrl('https://maps.example')).toEqual({ daddr: undefined });

  const page = await getEmbedMapHTMLContent('</title></script><b>Vet</b>', '12 "Elm" St');
  expect(page).toContain('<title>&lt;/title&gt;&lt;/script&gt;&lt;b&gt;Vet&lt;/b&gt;</title>');
  // Both closing tags are the page's own; an unescaped hospital name would add a third.
  expect(page.match(/<\/script>/g)).toHaveLength(2);
  // With a blank address the page shows the name in a div, where it needs escaping as well.
  expect(await getEmbedMapHTMLContent('<b>Vet</b>', ' ')).toContain(
    '>&lt;b&gt;Vet&lt;/b&gt;</div>',
  );
});
