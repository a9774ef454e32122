import { StyleSheet, View } from 'react-native';
import Toast from 'react-native-toast-message';
import { AlertHost } from '@/components/overlays/AlertHost';
import { TextView, TouchableView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

const toasts = {
  lrvToast: ({ text1 }: { text1?: string }) => (
    <View style={styles.toast}>
      <TextView size={12} color={Theme.colors.text.yellow}>
        {text1}
      </TextView>
    </View>
  ),
  /** A message with something to do about it. */
  lrvAction: ({ text1, props }: { text1?: string; props: ToastAction }) => (
    <View style={[styles.toast, styles.row]}>
      <TextView size={12} flex-s={1} color={Theme.colors.text.yellow}>
        {text1}
      </TextView>
      <TouchableView
        accessibilityRole="button"
        style={styles.action}
        onPress={() => {
          Toast.hide();
          props.onPress();
        }}
      >
        <TextView size={14} font={Theme.fonts.PoppinsBold} color={Theme.colors.text.white}>
          {props.action}
        </TextView>
      </TouchableView>
    </View>
  ),
};

interface ToastAction {
  action: string;
  onPress: () => void;
}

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
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 8 },
  action: { minHeight: 44, justifyContent: 'center', marginLeft: 'auto' },
  toast: { width: '100%', padding: 20, backgroundColor: Theme.colors.background.black },
});
