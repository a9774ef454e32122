import type { ImageRequireSource } from 'react-native';

/** A phone chooses the file that suits its screen by itself. */
export const sharpest = (picture: ImageRequireSource) => picture;
