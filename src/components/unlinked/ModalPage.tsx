import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { TouchableView } from '@/foundation/primitives';
import { column } from '@/foundation/theme/column';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goBack } from '@/navigation';

/** What a screen that slides over the others stands in. A swipe closes it, and so does its bar. */
export function ModalFrame({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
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
  testID?: string;
}

/** Such a screen with one column of content. */
export const ModalPage = ({ children, testID }: ModalPageProps) => (
  <ModalFrame>
    <ScrollContainerView automaticallyAdjustKeyboardInsets testID={testID}>
      <View style={styles.page}>{children}</View>
    </ScrollContainerView>
  </ModalFrame>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theme.colors.background.secondary },
  close: { alignSelf: 'center', justifyContent: 'center', minHeight: 44, paddingHorizontal: 20 },
  grabBar: {
    width: 60,
    height: 5,
    borderRadius: 3,
    backgroundColor: Theme.colors.common.gray,
  },
  page: { ...column, alignItems: 'center', gap: 16, padding: 20 },
});
