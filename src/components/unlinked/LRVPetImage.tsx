/*
 * Centres a picture of 100 by 100 in a bordered card with a shadow; `contain` keeps the whole
 * picture visible whatever its proportions.
 */
import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { ContainerView, ImageView } from '@/foundation/primitives';
import { pxToPercent } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

/** A small card with a picture. */
export const LRVPetImage = ({ source }: { source: ImageSourcePropType }) => (
  <ContainerView style={styles.card}>
    <ImageView
      source={source}
      accessibilityIgnoresInvertColors
      resizeMode="contain"
      w={100}
      h={100}
    />
  </ContainerView>
);

/**
 * The card's size goes through `pxToPercent`, while the picture's is given to `ImageView` as plain
 * numbers, so changing one leaves the other as it is.
 */
const styles = StyleSheet.create({
  card: {
    width: pxToPercent(164),
    height: pxToPercent(148),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Theme.colors.common.gray,
    backgroundColor: Theme.colors.background.secondary,
    boxShadow: '-2px 2px 4px rgba(23, 23, 23, 0.3)',
  },
});
