import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** iOS knows no grey filter: a layer takes the colours from what lies below it. */
export const Greyed = ({ children }: PropsWithChildren) => (
  <View style={styles.picture}>
    {children}
    <View style={styles.layer} />
  </View>
);

const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, isolation: 'isolate' },
  layer: { ...StyleSheet.absoluteFill, backgroundColor: 'grey', mixBlendMode: 'saturation' },
});
