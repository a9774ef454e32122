import { File } from 'expo-file-system';
import { rememberMeFolder } from './rememberMeFolder';

/** What earlier versions of the app wrote for users who wished to be remembered, or null. */
export async function readRememberMeFile(name: string): Promise<string | null> {
  const file = new File(rememberMeFolder(), name);
  return file.exists ? file.text() : null;
}

export function removeRememberMeFile(name: string): void {
  new File(rememberMeFolder(), name).delete();
}
