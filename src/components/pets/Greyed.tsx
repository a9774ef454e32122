/*
 * Draws its children through a greyscale filter in a view that fills its parent, which sets the
 * size.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** Takes the colours from a picture. */
export const Greyed = ({ children }: PropsWithChildren) => (
  <View style={styles.grey}>{children}</View>
);

const styles = StyleSheet.create({
  grey: { ...StyleSheet.absoluteFill, filter: 'grayscale(1)' },
});
