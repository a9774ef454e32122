import { StyleSheet, View, type DimensionValue } from 'react-native';
import { Theme } from '@/foundation/theme/Theme';

interface PlaceholderProps {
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

const styles = StyleSheet.create({
  placeholder: { borderRadius: 16, backgroundColor: Theme.colors.common.animatedLoader },
});
