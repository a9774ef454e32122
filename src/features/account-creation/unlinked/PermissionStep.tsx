import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { useLowerEdge } from '@/components/containers/useLowerEdge';
import { ButtonRow } from '@/components/core/ButtonRow';
import { LRVButton } from '@/components/core/LRVButton';
import { LRVIcons } from '@/components/core/LRVIcons';
import { Title } from '@/components/core/Title';
import { LRVDotController } from '@/components/unlinked/LRVDotController';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface PermissionStepProps {
  icon: { source: ImageSourcePropType; label: string; hint: string };
  title: string;
  titleTestID: string;
  text: string;
  /** Which of the four steps this is. */
  step: number;
  /** Begins the ids of all that stands on the page. */
  testID: string;
  isBusy?: boolean;
  onSkip: () => void;
  onAllow: () => void;
}

/** A card that says what a permission is good for, with two answers. */
export function PermissionStep({
  icon,
  title,
  titleTestID,
  text,
  step,
  testID,
  isBusy,
  onSkip,
  onAllow,
}: PermissionStepProps) {
  const paddingBottom = useLowerEdge();
  return (
    <SafeAreaContainerView flex={1} edges={['top']} bg={Theme.colors.background.secondary}>
      <ScrollContainerView>
        <View style={[styles.page, { paddingBottom }]}>
          <View style={styles.card}>
            <LRVIcons
              iconName={icon.source}
              w={72}
              h={72}
              accessibilityLabel={icon.label}
              accessibilityHint={icon.hint}
              testID={tID(testID)}
            />
            <Title align="center" testID={tID(`${testID}/${titleTestID}`)}>
              {title}
            </Title>
            <TextView
              size={20}
              align="center"
              color={Theme.colors.text.secondary}
              testID={tID(`${testID}/desc`)}
            >
              {text}
            </TextView>
          </View>
          <LRVDotController length={4} active={step} />
          <ButtonRow>
            <LRVButton
              type="borderedHalfWidthDoubleCTA"
              title="Skip"
              disabled={isBusy}
              testID={tID(`${testID}/skip`)}
              onPress={onSkip}
            />
            <View style={styles.round}>
              <LRVButton
                type="primaryHalfWidth"
                title="Yes!"
                isWaiting={isBusy}
                testID={tID(`${testID}/yes`)}
                onPress={onAllow}
              />
            </View>
          </ButtonRow>
        </View>
      </ScrollContainerView>
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  round: { borderRadius: 15, overflow: 'hidden' },
  page: {
    width: '100%',
    maxWidth: 480,
    flexGrow: 1,
    alignSelf: 'center',
    justifyContent: 'center',
    padding: 20,
  },
  card: {
    alignItems: 'center',
    gap: 20,
    marginBottom: 28,
    paddingHorizontal: 24,
    paddingVertical: 36,
    borderRadius: 24,
    backgroundColor: Theme.colors.background.secondary,
    boxShadow: '0 4px 16px rgba(0, 38, 119, 0.14)',
  },
});
