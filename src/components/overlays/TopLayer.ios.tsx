import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

/**
 * Lies above pages that are modals themselves, too. What is below can still be reached, and VoiceOver stays
 * there: it goes to each new layer that has something to read. A toast is announced.
 */
export const TopLayer = ({ children }: { children: ReactNode }) => (
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
    <View accessibilityElementsHidden style={styles.layer}>
      {children}
    </View>
  </FullWindowOverlay>
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
