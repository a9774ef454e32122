/*
 * Shows a message above a button that calls `onRetry`. The same callback goes to `useReconnect`,
 * so it must also work without a tap. `what` ends up in the default message, the button's hint and
 * its test ID.
 */
import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { LRVButton } from './LRVButton';
import { useAnnouncement } from './useAnnouncement';
import { useReconnect } from './useReconnect';

interface LoadFailureProps {
  /** "pets", "appointments". */
  what: string;
  message?: string;
  onRetry: () => void;
}

/**
 * Stands where something could not be loaded. On the page in front it tries again by itself once a lost
 * connection is back.
 */
export function LoadFailure({
  what,
  message = `We couldn’t load your ${what}.`,
  onRetry,
}: LoadFailureProps) {
  // Read straight from the context because `useNavigation` would throw outside a navigator, where
  // this is merely undefined.
  const page = useContext(NavigationContext);
  useReconnect(onRetry);
  // Without a page the comparison is undefined against false, so the message is still passed on; a
  // page behind another passes false instead.
  useAnnouncement(page?.isFocused() !== false && message);

  return (
    <View style={styles.card}>
      <TextView size={15} align="center" color={Theme.colors.text.secondary}>
        {message}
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
}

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
