import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageColumn } from '@/components/containers/PageColumn';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { Title } from '@/components/core/Title';
import { Theme } from '@/foundation/theme/Theme';

interface WizardPageProps {
  /** Without one the header's title is enough. */
  title?: string;
  titleLabel?: string;
  titleHint?: string;
  titleTestID?: string;
  children: ReactNode;
  /** At the lower edge, or after the content when that is longer. */
  foot?: ReactNode;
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
  scrollEnabled,
  testID,
}: WizardPageProps) {
  return (
    <ScrollContainerView
      testID={testID}
      scrollEnabled={scrollEnabled}
      automaticallyAdjustKeyboardInsets
      style={styles.screen}
    >
      <PageColumn style={styles.page}>
        {title && (
          <Title accessibilityLabel={titleLabel} accessibilityHint={titleHint} testID={titleTestID}>
            {title}
          </Title>
        )}
        {children}
        {foot && <View style={styles.foot}>{foot}</View>}
      </PageColumn>
    </ScrollContainerView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Theme.colors.background.secondary },
  page: { flexGrow: 1, gap: 12 },
  foot: { flexGrow: 1, justifyContent: 'flex-end', gap: 8, marginTop: 12 },
});
