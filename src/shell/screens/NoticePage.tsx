import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { Theme } from '@/foundation/theme/Theme';

interface NoticePageProps {
  /** The card is as high as the screen. */
  isWhole?: boolean;
  children: ReactNode;
}

/** One raised card in the middle of the screen, for notices that stand in place of the app. */
export const NoticePage = ({ isWhole, children }: NoticePageProps) => (
  <SafeAreaContainerView flex={1} bg={Theme.colors.background.primary}>
    <ScrollView contentContainerStyle={styles.page}>
      <View style={[styles.card, isWhole && styles.whole]}>{children}</View>
    </ScrollView>
  </SafeAreaContainerView>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', padding: 16 },
  whole: { flexGrow: 1, justifyContent: 'center' },
  card: {
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    alignItems: 'center',
    gap: 12,
    padding: 24,
    borderRadius: 24,
    backgroundColor: Theme.colors.background.secondary,
    boxShadow: '0 4px 16px rgba(0, 38, 119, 0.12)',
  },
});
