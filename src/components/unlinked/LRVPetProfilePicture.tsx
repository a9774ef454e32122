/*
 * Puts the pet's name, with the word "visit" after it on request, inside a `PetCover` that gets
 * the photo.
 */
import type { ImageSourcePropType } from 'react-native';
import { PetCover } from '@/components/pets/PetCover';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

interface LRVPetProfilePictureProps {
  /**
   * Handed on as it is, even when undefined, so `PetCover` decides what shows without a photo.
   */
  src?: ImageSourcePropType;
  /** The pet's name. */
  title: string;
  /** The word "visit" after the name. */
  show_visit?: boolean;
  /**
   * Changes only the font of the word "visit": semi-bold like the name when true, regular
   * otherwise. It has no effect without `show_visit`.
   */
  isLoggedInUser?: boolean;
  testID?: string;
}

/** The pet that a step of the booking is about. */
export const LRVPetProfilePicture = ({
  src,
  title,
  show_visit,
  isLoggedInUser,
  testID,
}: LRVPetProfilePictureProps) => (
  <PetCover photo={src} testID={testID}>
    <TextView font={Theme.fonts.PoppinsSemiBold} size={24} color={Theme.colors.text.white}>
      {title}
      {show_visit && (
        <TextView
          font={isLoggedInUser ? Theme.fonts.PoppinsSemiBold : Theme.fonts.PoppinsRegular}
          size={24}
          color={Theme.colors.text.white}
        >
          {' visit'}
        </TextView>
      )}
    </TextView>
  </PetCover>
);
