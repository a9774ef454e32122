/*
 * Sends the wish to prefer a hospital and shows a spinner in place of the heart meanwhile. A press
 * runs the function given to `useSendInPassing`, which reports the tap, dispatches the request and
 * hands over its two outcomes. The busy state lasts until `end` is called, so each way through
 * that function has to reach it.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { useSendInPassing } from '@/components/core/useSend';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TouchableView } from '@/foundation/primitives';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { announce } from '@/platform/accessibility';
import { useAppDispatch } from '@/store';
import { initSetPreferredHospital } from '@/store/hospitals/requests';

/** The store asks for the client's hospitals again; until they are here the heart stays busy. */
const RELOAD_TIME = 2_000;

interface PreferredHeartProps {
  hospitalId: string | number;
  eventTagName?: AnalyticsTag;
  accessibilityLabel: string;
  testID: string;
  iconTestID: string;
}

/** An empty heart that makes a hospital the client's preferred one. */
export function PreferredHeart({
  hospitalId,
  eventTagName,
  iconTestID,
  testID,
  ...others
}: PreferredHeartProps) {
  const dispatch = useAppDispatch();
  const [isBusy, prefer] = useSendInPassing((end) => {
    fireAnalyticEvent(eventTagName);
    // An empty or zero ID sends no request, so no outcome would ever call `end`; it is called here
    // instead. The tap has been reported by then.
    if (!hospitalId) return end();
    dispatch(
      initSetPreferredHospital({
        hospitalId: Number(hospitalId),
        // Success is announced at once, but `end` waits 2,000 milliseconds, so the spinner
        // outlasts the request itself.
        onSuccess() {
          announce(CommonTexts.MY_PREFERRED_LOCATION);
          setTimeout(end, RELOAD_TIME);
        },
        // No wait here: nothing is being reloaded, and the heart can be tried again right away.
        onFailed: () => end(),
      }),
    );
  });

  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityHint="Tap to toggle preferred location."
      aria-busy={isBusy}
      testID={tID(testID)}
      style={styles.touch}
      onPress={prefer}
      {...others}
    >
      {isBusy ? (
        <ActivityIndicator size="small" color={Theme.colors.background.orange} />
      ) : (
        <Icon source={IconAssets.like_Disable_icon} size={24} testID={tID(iconTestID)} />
      )}
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  touch: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
