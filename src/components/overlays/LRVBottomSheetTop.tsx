import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { Backdrop } from './Backdrop';
import { CloseDisc } from './CloseDisc';
import { LRVModel } from './LRVModel';
import { SwipeContainerView } from './SwipeContainerView';
import { useSlideIn } from './useSlideIn';

interface LRVBottomSheetTopProps {
  /** What the sheet is, for a screen reader. */
  title: string;
  closeBtnAccessibilityHint: string;
  children: ReactNode;
  /** Called for every way to close the sheet, which never closes itself. */
  backDrop: () => void;
}

/** A sheet that comes down from the top edge over the dimmed screen. */
export const LRVBottomSheetTop = ({ title, ...sheet }: LRVBottomSheetTopProps) => (
  <LRVModel
    visible
    transparent
    aria-label={title}
    onRequestClose={sheet.backDrop}
    content={<Sheet {...sheet} />}
  />
);

function Sheet({
  closeBtnAccessibilityHint,
  children,
  backDrop,
}: Omit<LRVBottomSheetTopProps, 'title'>) {
  const { top } = useSafeAreaInsets();
  const slideIn = useSlideIn(-500);

  return (
    <SwipeContainerView onSwipeUp={backDrop} style={styles.screen}>
      <Animated.View testID="modal-view" style={[styles.panel, { paddingTop: top + 16 }, slideIn]}>
        {children}
      </Animated.View>
      <TouchableView
        accessibilityRole="button"
        accessibilityLabel="Close button"
        accessibilityHint={closeBtnAccessibilityHint}
        onPress={backDrop}
        testID={tID('closeBtn')}
        style={styles.close}
      >
        <CloseDisc />
      </TouchableView>
      {/* The close button does the same for a keyboard and a screen reader. */}
      <Backdrop accessible={false} tabIndex={-1} onPress={backDrop} style={styles.outside} />
    </SwipeContainerView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theme.colors.background.transparentBg },
  panel: {
    paddingBottom: 20,
    borderBottomLeftRadius: 30,
    borderBottomRightRadius: 30,
    backgroundColor: Theme.colors.background.secondary,
  },
  close: {
    width: 44,
    height: 44,
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 4,
    marginRight: 8,
  },
  outside: { flexGrow: 1 },
});
