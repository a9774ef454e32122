import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { column } from '@/foundation/theme/column';
import { Theme } from '@/foundation/theme/Theme';

/** What a screen that slides over the others stands in. */
export function ModalFrame({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <View style={styles.grabBar} />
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
  grabBar: {
    alignSelf: 'center',
    width: 60,
    height: 5,
    marginVertical: 12,
    borderRadius: 3,
    backgroundColor: Theme.colors.common.gray,
  },
  page: { ...column, alignItems: 'center', gap: 16, padding: 20 },
});
