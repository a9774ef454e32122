import { useState, type ReactNode } from 'react';
import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { ContainerView, ImageView, LinearGradientContainerView } from '@/foundation/primitives';
import { pxToPercent, pxToPercentHeight } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface PetCoverProps {
  source?: ImageSourcePropType;
  /** Stands above the name. */
  top?: ReactNode;
  /** The name, white on the dark foot. A long one makes the cover higher. */
  children: ReactNode;
  testID?: string;
}

/** A pet's picture across the screen, or a paw when it cannot be loaded. */
export function PetCover({ source, top, children, testID }: PetCoverProps) {
  const [missing, setMissing] = useState<string>();
  // Callers make a new source each time they draw.
  const picture = JSON.stringify(source);
  const isMissing = source && picture === missing;
  return (
    <ContainerView testID={testID} style={styles.cover}>
      <ImageView
        source={isMissing ? ImageAssets.paw_grey_image : source}
        onError={() => setMissing(picture)}
        accessible={false}
        resizeMode={isMissing ? 'center' : 'cover'}
        testID="avatar-img"
        style={styles.picture}
      />
      {top}
      <LinearGradientContainerView
        colors={['transparent', 'rgba(0,0,0,0.5)', 'rgba(0,0,0,0.75)']}
        testID="gradient-bg-img"
        style={styles.foot}
      >
        {children}
      </LinearGradientContainerView>
    </ContainerView>
  );
}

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
    paddingHorizontal: pxToPercent(18),
  },
});
