/*
 * Frames a pet's photo, or a drawing when there is none, and lays LRVCorner over it as the way to
 * change it. usePicture settles what is shown, starting from the given source and addPetImg, and
 * is told when the picture fails to load.
 */
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { usePicture } from '@/components/pets/usePicture';
import { ImageView } from '@/foundation/primitives';
import { pxToPercent, tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { LRVCorner } from './LRVCorner';

interface LRVAddMyPetProps {
  /** The pet's photo, or a drawing in its place. Without one, the frame asks for a photo. */
  source?: ImageSourcePropType;
  onPress: () => void;
}

/** A pet's photo in a large frame, and the button to change it. */
export function LRVAddMyPet({ source, onPress }: LRVAddMyPetProps) {
  // isThere decides the look as a whole: a photo fills the frame and is cropped, a drawing is
  // shown entire at 90% of it, and the corner is told which of the two it sits on.
  const picture = usePicture(source, ImageAssets.addPetImg);
  return (
    <View style={styles.frame}>
      <ImageView
        source={picture.source}
        onError={picture.onError}
        resizeMode={picture.isThere ? 'cover' : 'contain'}
        accessibilityRole="image"
        accessibilityLabel="Add photo of pets"
        accessibilityHint="Image of pets"
        testID={tID('LRVAddMyPet/capturedImage')}
        style={picture.isThere ? styles.photo : styles.drawing}
      />
      <LRVCorner isAddPhoto={picture.isThere} onPress={onPress} />
    </View>
  );
}

/**
 * overflow cuts the photo to the rounded corners; at full width and height it would otherwise
 * stick out of them.
 */
const styles = StyleSheet.create({
  frame: {
    width: '100%',
    height: pxToPercent(350),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: pxToPercent(32),
    borderColor: Theme.colors.common.shadowGrayBorder,
    backgroundColor: Theme.colors.background.secondary,
  },
  photo: { width: '100%', height: '100%' },
  drawing: { width: '90%', height: '90%' },
});
