import { StyleSheet, View } from 'react-native';
import Toast from 'react-native-toast-message';
import { AlertHost } from '@/components/overlays/AlertHost';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

const toasts = {
  lrvToast: ({ text1 }: { text1?: string }) => (
    <View style={styles.toast}>
      <TextView size={12} color={Theme.colors.text.yellow}>
        {text1}
      </TextView>
    </View>
  ),
};

/** What lies above every screen: toasts and, outside iOS, the app's own alerts. */
export default function Overlays() {
  return (
    <View style={styles.layer}>
      <Toast config={toasts} position="bottom" bottomOffset={20} autoHide />
      <AlertHost />
    </View>
  );
}

const styles = StyleSheet.create({
  // A toast waits below the window; a page must not scroll there.
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  toast: { width: '100%', padding: 20, backgroundColor: Theme.colors.background.black },
});
