/*
 * Draws a pet's picture as a cover, with the given words on a dark gradient at its foot.
 * usePicture settles whether the photo or the grey paw is drawn and supplies the onError that
 * swaps one for the other. The picture is positioned absolutely, so only `top` and the foot take
 * part in the layout and can make the cover grow.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { ContainerView, ImageView, LinearGradientContainerView } from '@/foundation/primitives';
import { column } from '@/foundation/theme/column';
import { pxToPercent, pxToPercentHeight } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { usePhotoFit } from './usePhotoFit';
import { usePicture } from './usePicture';

interface PetCoverProps {
  photo?: ImageSourcePropType;
  /** Stands above the name. */
  top?: ReactNode;
  /** The name, white on the dark foot. A long one makes the cover higher. */
  children: ReactNode;
  testID?: string;
}

/** A pet's picture across the screen, or a paw where there is none. */
export function PetCover({ photo, top, children, testID }: PetCoverProps) {
  // Used for a real photo only: the paw is drawn with 'center', so it isn't blown up to the size
  // of the cover.
  const photoFit = usePhotoFit();
  const picture = usePicture(photo, ImageAssets.paw_grey_image);
  return (
    <ContainerView testID={testID} style={styles.cover}>
      <ImageView
        source={picture.source}
        onError={picture.onError}
        accessible={false}
        resizeMode={picture.isThere ? photoFit : 'center'}
        testID="avatar-img"
        style={styles.picture}
      />
      {top}
      <LinearGradientContainerView
        colors={['transparent', 'rgba(0,0,0,0.5)', 'rgba(0,0,0,0.75)']}
        testID="gradient-bg-img"
        style={styles.foot}
      >
        <View style={styles.words}>{children}</View>
      </LinearGradientContainerView>
    </ContainerView>
  );
}

/**
 * The auto margin keeps the foot at the bottom even without `top`, where 'space-between' would
 * leave a lone child at the upper edge.
 */
const styles = StyleSheet.create({
  cover: {
    minHeight: pxToPercentHeight(170),
    justifyContent: 'space-between',
    backgroundColor: Theme.colors.common.shadowBlue,
  },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  foot: {
    marginTop: 'auto',
    paddingTop: pxToPercent(28),
    paddingBottom: pxToPercent(10),
  },
  words: { ...column, paddingHorizontal: pxToPercent(18) },
});
