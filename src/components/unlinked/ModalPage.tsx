/*
 * Builds a modal screen in two layers: `ModalFrame` fills the screen and puts a pressable bar
 * above its children, and `ModalPage` adds scrolling and a column inside it. Content that brings
 * its own scrolling can use the frame alone. The bar closes through `goBack`, so the parent gets
 * no callback.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageColumn } from '@/components/containers/PageColumn';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goBack } from '@/navigation';

/** The frame of a screen that slides over the others. A swipe closes the screen, and so does its bar. */
export function ModalFrame({ children }: { children: ReactNode }) {
  // The bar stands beside `children` and not inside them, so it stays in place while the content
  // of a `ModalPage` scrolls.
  return (
    <View style={styles.screen}>
      <TouchableView
        accessibilityRole="button"
        accessibilityLabel="Close"
        accessibilityHint="Tap to close this screen"
        testID={tID('modalPage/close')}
        style={styles.close}
        onPress={goBack}
      >
        <View style={styles.grabBar} />
      </TouchableView>
      {children}
    </View>
  );
}

interface ModalPageProps {
  children: ReactNode;
  /**
   * Goes to the scroll container; the bar has a fixed id of its own.
   */
  testID?: string;
}

/** A screen that slides over the others, with one column of content. */
export const ModalPage = ({ children, testID }: ModalPageProps) => (
  <ModalFrame>
    <ScrollContainerView automaticallyAdjustKeyboardInsets testID={testID}>
      <PageColumn style={styles.page}>{children}</PageColumn>
    </ScrollContainerView>
  </ModalFrame>
);

/**
 * The visible bar is only 60 by 5. `close` widens the touch area around it to 60 + 2 × 20 = 100
 * wide and at least 44 high.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theme.colors.background.secondary },
  close: { alignSelf: 'center', justifyContent: 'center', minHeight: 44, paddingHorizontal: 20 },
  grabBar: {
    width: 60,
    height: 5,
    borderRadius: 3,
    backgroundColor: Theme.colors.common.gray,
  },
  page: { alignItems: 'center', gap: 16 },
});
