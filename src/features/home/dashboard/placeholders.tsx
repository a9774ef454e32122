/*
 * Draws grey blocks that stand in for loading content and announce themselves to screen readers as
 * busy.
 */
import { StyleSheet, View, type DimensionValue } from 'react-native';
import { ACTION_ITEM_HEIGHT } from '@/components/appointments/ActionItem';
import { Theme } from '@/foundation/theme/Theme';

interface PlaceholderProps {
  /**
   * Without a width the block stretches across a column parent, as views do by default.
   */
  width?: DimensionValue;
  height: number;
}

/** Holds the place of something that is loading. */
export const Placeholder = ({ width, height }: PlaceholderProps) => (
  <View
    accessible
    aria-busy
    accessibilityRole="progressbar"
    accessibilityLabel="Loading"
    style={[styles.placeholder, { width, height }]}
  />
);

export const LoadingRows = () => (
  <View style={styles.rows}>
    <Placeholder height={ACTION_ITEM_HEIGHT} />
    <Placeholder height={ACTION_ITEM_HEIGHT} />
  </View>
);

/**
 * The gap separates the two rows of LoadingRows; a lone placeholder doesn't need it.
 */
const styles = StyleSheet.create({
  placeholder: { borderRadius: 16, backgroundColor: Theme.colors.common.animatedLoader },
  rows: { gap: 8 },
});
