/*
 * Shows a card that says what could not be loaded, with a button that hands the retry to the
 * parent. It keeps no state, so it stays until the parent stops rendering it.
 */
import { StyleSheet, View } from 'react-native';
import { LRVButton } from '@/components/core/LRVButton';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

/**
 * The word is put into the sentence, the button's hint and its test ID: "pets" gives
 * "home/retry-pets-btn". It has to read well after "your".
 */
interface LoadFailureProps {
  /** "pets", "appointments". */
  what: string;
  onRetry: () => void;
}

/** Stands where something could not be loaded. */
export const LoadFailure = ({ what, onRetry }: LoadFailureProps) => (
  <View style={styles.card}>
    <TextView size={15} align="center" color={Theme.colors.text.secondary}>
      {`We couldn’t load your ${what}.`}
    </TextView>
    <View style={styles.button}>
      <LRVButton
        type="borderOnlyShadowOrange"
        title="Try again"
        height={40}
        accessibilityHint={`Tap here to load your ${what} again`}
        testID={tID(`home/retry-${what}-btn`)}
        onPress={onRetry}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 16,
    backgroundColor: Theme.colors.background.veryLightBlue,
  },
  button: { width: 130 },
});
