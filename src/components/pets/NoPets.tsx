/*
 * Fills the place of the pets in a strip according to how loading them went: an error with a
 * retry, two grey tiles, or a picture with a text. Placeholders and the final tile share the
 * strip's measures.
 */
import { StyleSheet, View } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { LoadFailure } from '@/components/core/LoadFailure';
import { Placeholder } from '@/components/core/Placeholder';
import type { Progress } from '@/components/core/useLoad';
import { ImageView, TextView } from '@/foundation/primitives';
import { HomeTexts } from '@/foundation/tables/texts/HomeTexts';
import { Theme } from '@/foundation/theme/Theme';
import { STRIP_TILE, stripTile } from './StripTile';

export interface NoPetsProps {
  /** Of the client's pets. */
  progress: Progress;
  /**
   * Used only after a failure; the other two states offer nothing to press.
   */
  onRetry: () => void;
}

/** Stands in a strip in place of the pets, and says why there are none. */
export function NoPets({ progress, onRetry }: NoPetsProps) {
  if (progress === 'failed') return <LoadFailure what="pets" onRetry={onRetry} />;
  if (progress === 'loading') {
    return (
      <>
        <Placeholder width={STRIP_TILE} height={STRIP_TILE} />
        <Placeholder width={STRIP_TILE} height={STRIP_TILE} />
      </>
    );
  }
  // Reached for every other progress. Whether the list is really empty is not checked here, so the
  // caller must render this only when it has no pets.
  return (
    <View style={styles.tile}>
      <ImageView
        source={ImageAssets.addPetImg}
        accessible={false}
        resizeMode="contain"
        style={styles.picture}
      />
      <TextView size={14} align="center" color={Theme.colors.text.secondary}>
        {HomeTexts.NO_PET_MESAAGE}
      </TextView>
    </View>
  );
}

/**
 * The picture takes half the tile's height and leaves the rest to the text.
 */
const styles = StyleSheet.create({
  tile: { ...stripTile, backgroundColor: Theme.colors.background.veryLightBlue },
  picture: { width: '100%', height: STRIP_TILE / 2 },
});
