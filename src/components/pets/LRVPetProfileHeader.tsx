import type { FC } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { PetItem } from '@/store/home/types';

interface LRVPetProfileHeaderProps {
  IsArchvied?: boolean;
  /** A photo just picked, as base64. */
  uploadPetImage?: string;
  petImageUrl?: ImageSourcePropType;
  PetList?: PetItem[];
  AllPetList?: PetItem[];
  UserName?: string;
  ClientGuid?: string;
  twoLineHeader?: boolean;
  selectedRecordId?: number;
}

/** The header of the pet pages: photo, name, and a way to the other pets. */
export const LRVPetProfileHeader: FC<LRVPetProfileHeaderProps> = () => null;
