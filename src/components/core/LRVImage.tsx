import type { FC } from 'react';
import type { ImageSourcePropType } from 'react-native';

interface LRVImageProps {
  source: ImageSourcePropType;
  w?: number | `${number}%`;
  h?: number | `${number}%`;
  testID?: string;
}

/** A picture as wide as its row unless told otherwise. */
export const LRVImage: FC<LRVImageProps> = () => null;
