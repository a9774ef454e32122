import {
  StyleSheet,
  View,
  type ImageProps,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { ImageView } from '@/foundation/primitives';
import { getBreedImgSrc } from '@/foundation/rules/petPictures';
import { Theme } from '@/foundation/theme/Theme';
import { Greyed } from './Greyed';
import { usePicture } from './usePicture';

interface PetPictureProps extends Pick<
  ImageProps,
  'accessibilityLabel' | 'accessibilityHint' | 'resizeMode' | 'testID'
> {
  photo?: ImageSourcePropType;
  /** "Dog", "Guinea Pig": drawn where there is no photo, or none to be had. */
  species?: string;
  isArchived?: boolean;
  /** Place, size and corners. */
  style: StyleProp<ViewStyle>;
}

/** A pet's photo, grey for an archived pet. */
export function PetPicture({
  photo,
  species = '',
  isArchived,
  resizeMode = 'cover',
  style,
  ...image
}: PetPictureProps) {
  const { source, onError } = usePicture(photo, getBreedImgSrc(species.toLowerCase()));
  const isNamed = Boolean(image.accessibilityLabel);
  const picture = (
    <ImageView
      accessibilityRole="image"
      // Where the pet's name stands beside it, the picture has nothing to add.
      accessible={isNamed}
      aria-hidden={!isNamed}
      {...image}
      source={source}
      onError={onError}
      resizeMode={resizeMode}
      style={styles.picture}
    />
  );
  return (
    <View style={[styles.box, style]}>{isArchived ? <Greyed>{picture}</Greyed> : picture}</View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: Theme.colors.common.shadowBlue },
  picture: { width: '100%', height: '100%' },
});
