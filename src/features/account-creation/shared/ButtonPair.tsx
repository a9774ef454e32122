import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface ButtonPairProps {
  left: ReactNode;
  right: ReactNode;
}

/** Two buttons side by side, the way on at the right. */
export const ButtonPair = ({ left, right }: ButtonPairProps) => (
  <View style={styles.pair}>
    <View style={styles.half}>{left}</View>
    <View style={styles.half}>{right}</View>
  </View>
);

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
});
