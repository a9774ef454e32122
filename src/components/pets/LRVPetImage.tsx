import type { FC } from 'react';
import type { ImageSourcePropType } from 'react-native';

interface LRVPetImageProps {
  source: ImageSourcePropType;
}

/** A pet's picture as a card. */
export const LRVPetImage: FC<LRVPetImageProps> = () => null;
