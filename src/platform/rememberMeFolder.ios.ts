/*
 * Gives the URI of the `lorvane` folder inside the app's document directory.
 */
import { Directory, Paths } from 'expo-file-system';

export const rememberMeFolder = () => new Directory(Paths.document, 'lorvane').uri;
