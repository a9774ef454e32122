import { saveAs } from './files.web';

/** A browser saves the file instead. */
export async function sharePdf(path: string, name: string): Promise<void> {
  saveAs(path, name);
}
