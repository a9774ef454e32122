/*
 * Draws an empty shimmering block with rounded corners through `Loading`. The height is required
 * because nothing inside would give the block one; without a width its parent's layout decides.
 */
import { StyleSheet, type DimensionValue } from 'react-native';
import { Theme } from '@/foundation/theme/Theme';
import { Loading } from './Loading';

interface PlaceholderProps {
  width?: DimensionValue;
  height: number;
}

/** Holds the place of something that is loading. */
export const Placeholder = ({ width, height }: PlaceholderProps) => (
  <Loading style={[styles.placeholder, { width, height }]} />
);

const styles = StyleSheet.create({
  placeholder: { borderRadius: 16, backgroundColor: Theme.colors.common.animatedLoader },
});
