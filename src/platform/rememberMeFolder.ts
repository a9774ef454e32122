import { Paths } from 'expo-file-system';

/** The app's folder on the shared storage; the private one lies in a folder with the app's id. */
export const rememberMeFolder = () =>
  `file:///storage/emulated/0/Android/data/${Paths.document.parentDirectory.name}/files`;
