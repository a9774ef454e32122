import type { ReactNode } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Platform,
  Pressable,
  StyleSheet,
  TouchableOpacity,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { DeviceWidth, tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { CloseDisc } from './CloseDisc';
import { keepFocus } from './keepFocus';
import { LRVModel } from './LRVModel';
import { SwipeContainerView } from './SwipeContainerView';
import { useSlideIn } from './useSlideIn';

interface OpenSheetProps {
  children: ReactNode;
  /** Called for every way to close the sheet, which never closes itself. */
  backDrop: () => void;
  /** A swipe down leaves the sheet open. */
  onSwipeDownStatus?: boolean;
  /** Leaves room for a grab bar above the content. */
  isShowHomeIndicator?: boolean;
  isCloseBtn?: boolean;
  closeBtnAccessibilityLabel?: string;
  closeBtnAccessibilityHint?: string;
  /** What the sheet is, for a screen reader. */
  openDropSheetCallout?: string;
  /** No space between the panel's edges and its content. */
  buttonStyle?: boolean;
  /** In place of the panel's own style. */
  customModalView?: StyleProp<ViewStyle>;
}

/** What `LRVBottomSheet` shows; apart, so that a closed sheet costs a screen nothing. */
export function OpenSheet({
  children,
  backDrop,
  onSwipeDownStatus,
  isShowHomeIndicator,
  isCloseBtn = true,
  closeBtnAccessibilityLabel = 'Close sheet',
  closeBtnAccessibilityHint = '',
  openDropSheetCallout = '',
  buttonStyle,
  customModalView,
}: OpenSheetProps) {
  const slideIn = useSlideIn(500);

  return (
    <LRVModel
      visible
      transparent
      aria-label={openDropSheetCallout || 'Sheet'}
      onRequestClose={backDrop}
      content={
        <SwipeContainerView
          flex={1}
          testID="onSwipeDown/closeBtn"
          onSwipeDown={onSwipeDownStatus ? undefined : backDrop}
        >
          <KeyboardAvoidingView
            behavior={Platform.OS === 'ios' ? 'padding' : 'height'}
            style={styles.screen}
            testID="keyboard-avoiding-view"
          >
            <View style={styles.outside} {...keepFocus}>
              <Pressable
                style={styles.outside}
                // The close button does the same for a keyboard.
                tabIndex={isCloseBtn ? -1 : 0}
                role="group"
                accessibilityLabel={openDropSheetCallout}
                accessibilityHint={
                  openDropSheetCallout ? `Tap to ${openDropSheetCallout} close` : 'Tap to close'
                }
                testID={tID('calloutDropsheet')}
                onPress={backDrop}
              />
              {isCloseBtn && (
                <TouchableOpacity
                  style={styles.close}
                  activeOpacity={1}
                  accessibilityRole="button"
                  accessibilityLabel={closeBtnAccessibilityLabel}
                  accessibilityHint={closeBtnAccessibilityHint}
                  testID={tID('closeBtn')}
                  onPress={backDrop}
                >
                  <CloseDisc />
                </TouchableOpacity>
              )}
            </View>
            <Animated.View
              testID="modal-view"
              style={[customModalView ?? [styles.panel, !buttonStyle && styles.padded], slideIn]}
            >
              {isShowHomeIndicator && <View style={styles.homeIndicator} testID="home-indicator" />}
              {children}
            </Animated.View>
          </KeyboardAvoidingView>
        </SwipeContainerView>
      }
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theme.colors.background.transparentBg },
  outside: { flexGrow: 1, minHeight: 60, outlineStyle: 'solid', outlineWidth: 0 },
  close: {
    width: '85%',
    height: 44,
    alignSelf: 'flex-end',
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    marginBottom: 10,
    marginRight: 12,
  },
  panel: {
    width: DeviceWidth,
    flexShrink: 1,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    overflow: 'hidden',
    backgroundColor: Theme.colors.text.white,
  },
  padded: { paddingHorizontal: 20, paddingBottom: 34 },
  homeIndicator: { width: 36, height: 4, alignSelf: 'center', marginTop: 8, marginBottom: 5 },
});
