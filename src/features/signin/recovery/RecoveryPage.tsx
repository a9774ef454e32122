import type { ReactNode } from 'react';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { useLowerEdge } from '@/components/containers/useLowerEdge';
import { Title } from '@/components/core/Title';
import { Theme } from '@/foundation/theme/Theme';

interface RecoveryPageProps {
  title: string;
  titleTestID?: string;
  /** Turns a spinner in the dog's place. */
  isLoading?: boolean;
  children: ReactNode;
}

/** One column below a title, with a dog for company. */
export function RecoveryPage({ title, titleTestID, isLoading, children }: RecoveryPageProps) {
  const paddingBottom = useLowerEdge();
  return (
    <ScrollContainerView automaticallyAdjustKeyboardInsets style={styles.screen}>
      <View style={[styles.column, { paddingBottom }]}>
        <View style={styles.top}>
          <Title style={styles.title} testID={titleTestID}>
            {title}
          </Title>
          <View style={styles.dog}>
            {isLoading ? (
              <ActivityIndicator
                size="large"
                color={Theme.colors.background.orange}
                accessibilityLabel="Loading"
              />
            ) : (
              <Image
                source={ImageAssets.dog_2}
                resizeMode="contain"
                accessible={false}
                style={styles.picture}
              />
            )}
          </View>
        </View>
        {children}
      </View>
    </ScrollContainerView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Theme.colors.background.secondary },
  column: { width: '100%', maxWidth: 560, alignSelf: 'center', gap: 16, padding: 20 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  title: { flex: 1 },
  dog: { width: 68, height: 90, justifyContent: 'center' },
  picture: { width: '100%', height: '100%' },
});
