import { shareAsync } from 'expo-sharing';
import { aboveAll } from './systemSheet';

/** Offers a PDF to other apps. A closed sheet counts as done; fails when there is nothing to share. */
export async function sharePdf(path: string, name: string): Promise<void> {
  const options = { mimeType: 'application/pdf', UTI: 'com.adobe.pdf', dialogTitle: name };
  await aboveAll(() => shareAsync(path, options));
}
