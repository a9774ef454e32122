import { useState } from 'react';
import { StyleSheet, View, type ImageProps, type StyleProp, type ViewStyle } from 'react-native';
import { ImageView } from '@/foundation/primitives';
import { getBreedImgSrc, remote } from '@/foundation/rules/petPictures';
import { Theme } from '@/foundation/theme/Theme';

interface PetPictureProps extends Pick<
  ImageProps,
  'accessibilityLabel' | 'accessibilityHint' | 'testID'
> {
  /** Address of the pet's photo. */
  url?: string | null;
  /** "Dog", "Guinea Pig": drawn where there is no photo, or none to be had. */
  species?: string;
  isArchived?: boolean;
  /** Place, size and corners. */
  style: StyleProp<ViewStyle>;
}

/** A pet's photo, grey for an archived pet. */
export function PetPicture({ url, species = '', isArchived, style, ...image }: PetPictureProps) {
  const [missing, setMissing] = useState<string | null>();
  const isPhoto = url && url !== missing;
  return (
    <View style={[styles.box, isArchived && styles.archived, style]}>
      <ImageView
        accessibilityRole="image"
        {...image}
        source={isPhoto ? remote(url) : getBreedImgSrc(species.toLowerCase())}
        onError={() => setMissing(url)}
        resizeMode="cover"
        style={styles.picture}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: Theme.colors.common.shadowBlue },
  archived: { filter: 'grayscale(1)' },
  picture: { width: '100%', height: '100%' },
});
