import type { FC } from 'react';
import type { ImageSourcePropType } from 'react-native';

interface LRVPetProfilePictureProps {
  src: ImageSourcePropType;
  title: string;
  show_visit?: boolean;
  isLoggedInUser?: boolean;
  testID?: string;
}

/** A pet's photo with its name on a gradient. */
export const LRVPetProfilePicture: FC<LRVPetProfilePictureProps> = () => null;
