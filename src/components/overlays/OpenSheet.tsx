import type { ReactNode } from 'react';
import {
  Animated,
  Keyboard,
  KeyboardAvoidingView,
  StyleSheet,
  TouchableOpacity,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { Backdrop } from './Backdrop';
import { CloseDisc } from './CloseDisc';
import { keepFocus } from './keepFocus';
import { SwipeContainerView } from './SwipeContainerView';
import { useSlideIn } from './useSlideIn';

interface OpenSheetProps {
  children: ReactNode;
  /** Called for every way to close the sheet, which never closes itself. */
  backDrop: () => void;
  /** A swipe down leaves the sheet open. */
  onSwipeDownStatus?: boolean;
  /** A list in the content scrolls, not all of it. */
  hasOwnScroll?: boolean;
  /** Leaves room for a grab bar above the content. */
  isShowHomeIndicator?: boolean;
  isCloseBtn?: boolean;
  closeBtnAccessibilityLabel?: string;
  closeBtnAccessibilityHint?: string;
  closeBtnTestID?: string;
  /** What a screen reader calls the sheet; `openDropSheetCallout` goes before this. */
  title?: string;
  openDropSheetCallout?: string;
  /** No space between the panel's edges and its content. */
  buttonStyle?: boolean;
  /** In place of the panel's own style. */
  customModalView?: StyleProp<ViewStyle>;
}

/** What `LRVBottomSheet` shows while it is open. */
export function OpenSheet({
  children,
  backDrop,
  onSwipeDownStatus,
  hasOwnScroll,
  isShowHomeIndicator,
  isCloseBtn = true,
  closeBtnAccessibilityLabel = 'Close sheet',
  closeBtnAccessibilityHint = '',
  closeBtnTestID = 'closeBtn',
  title,
  openDropSheetCallout = '',
  buttonStyle,
  customModalView,
}: OpenSheetProps) {
  const { top, bottom } = useSafeAreaInsets();
  const slideIn = useSlideIn(500);
  const spacing = buttonStyle
    ? { paddingBottom: bottom }
    : { paddingHorizontal: 20, paddingBottom: Math.max(34, bottom + 16) };

  return (
    <View style={styles.window} {...leavesFingerToList}>
      <SwipeContainerView
        flex={1}
        testID="onSwipeDown/closeBtn"
        onSwipeDown={onSwipeDownStatus ? undefined : backDrop}
      >
        <KeyboardAvoidingView
          behavior="padding"
          style={styles.screen}
          testID="keyboard-avoiding-view"
        >
          <View style={[styles.outside, { minHeight: top + 60 }]} {...keepFocus}>
            <Backdrop
              style={styles.outside}
              // The close button does the same for a keyboard.
              tabIndex={isCloseBtn ? -1 : 0}
              role="group"
              accessibilityLabel={openDropSheetCallout || title}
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
                testID={tID(closeBtnTestID)}
                onPress={backDrop}
              >
                <CloseDisc />
              </TouchableOpacity>
            )}
          </View>
          <Animated.View testID="modal-view" style={[customModalView ?? styles.panel, slideIn]}>
            {isShowHomeIndicator && <View style={styles.homeIndicator} testID="home-indicator" />}
            {hasOwnScroll ? (
              <View style={[styles.rest, spacing]}>{children}</View>
            ) : (
              // A swipe closes a sheet that needs no scrolling.
              <ScrollContainerView alwaysBounceVertical={false}>
                <View
                  style={spacing}
                  // A touch that nothing here takes goes to the modal, and then no swipe is noticed. While the
                  // keyboard is open the scroll view has to get the touch: it closes the keyboard.
                  onStartShouldSetResponder={() => !Keyboard.isVisible()}
                >
                  {children}
                </View>
              </ScrollContainerView>
            )}
          </Animated.View>
        </KeyboardAvoidingView>
      </SwipeContainerView>
    </View>
  );
}

/**
 * An iPhone goes on reporting a finger that scrolls a list, and the swipe that closes the sheet would take it
 * for its own. The box around both takes the finger away from the swipe as soon as the list moves.
 */
const leavesFingerToList = {
  onScrollShouldSetResponder: ({
    touchHistory,
  }: {
    touchHistory: { numberActiveTouches: number };
  }) => touchHistory.numberActiveTouches > 0,
};

/** On a tablet a sheet stands in the middle. */
const WIDEST = 640;

const styles = StyleSheet.create({
  window: { flex: 1 },
  screen: { flex: 1, backgroundColor: Theme.colors.background.transparentBg },
  outside: { flexGrow: 1, outlineStyle: 'solid', outlineWidth: 0 },
  close: {
    width: '100%',
    maxWidth: WIDEST,
    height: 44,
    alignSelf: 'center',
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    marginBottom: 10,
    paddingRight: 12,
  },
  panel: {
    width: '100%',
    maxWidth: WIDEST,
    alignSelf: 'center',
    flexShrink: 1,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    overflow: 'hidden',
    backgroundColor: Theme.colors.text.white,
  },
  rest: { flexShrink: 1 },
  homeIndicator: { width: 36, height: 4, alignSelf: 'center', marginTop: 8, marginBottom: 5 },
});
