import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageColumn } from '@/components/containers/PageColumn';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { Title } from '@/components/core/Title';
import { Theme } from '@/foundation/theme/Theme';

interface WizardPageProps {
  /** Left out where the header's title is enough. */
  title?: string;
  titleLabel?: string;
  titleHint?: string;
  titleTestID?: string;
  children: ReactNode;
  /** At the lower edge, or after the content when that is longer. */
  foot?: ReactNode;
  /** The foot stays in sight, below what scrolls. */
  isFootFixed?: boolean;
  /** False while a list within the page is to scroll, not the page. */
  scrollEnabled?: boolean;
  testID?: string;
}

/** A question of the booking wizard. */
export function WizardPage({
  title,
  titleLabel,
  titleHint,
  titleTestID,
  children,
  foot,
  isFootFixed,
  scrollEnabled,
  testID,
}: WizardPageProps) {
  return (
    <View style={styles.screen}>
      <ScrollContainerView
        testID={testID}
        scrollEnabled={scrollEnabled}
        automaticallyAdjustKeyboardInsets
      >
        <PageColumn style={[styles.page, isFootFixed && !!foot && styles.aboveFoot]}>
          {title && (
            <Title
              accessibilityLabel={titleLabel}
              accessibilityHint={titleHint}
              testID={titleTestID}
            >
              {title}
            </Title>
          )}
          {children}
          {foot && !isFootFixed && <View style={styles.foot}>{foot}</View>}
        </PageColumn>
      </ScrollContainerView>
      {foot && isFootFixed && <PageColumn style={styles.fixedFoot}>{foot}</PageColumn>}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theme.colors.background.secondary },
  page: { flexGrow: 1, gap: 12 },
  foot: { flexGrow: 1, justifyContent: 'flex-end', gap: 8, marginTop: 12 },
  aboveFoot: { paddingBottom: 12 },
  fixedFoot: { gap: 8, paddingTop: 8 },
});
