import { NavigationContext } from '@react-navigation/native';
import {
  createContext,
  useCallback,
  useContext,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
  type ReactNode,
} from 'react';
import { Keyboard, type ModalProps } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { UnderTabBar } from '@/components/containers/useLowerEdge';
import { queueModal } from '@/platform/modalQueue';
import { isCovered, onCover } from '@/platform/systemSheet';
import { SystemModal, TopModal } from './SystemModal';
import { ToastLayer } from './ToastLayer';

interface LRVModelProps extends Pick<ModalProps, 'onRequestClose' | 'testID' | 'transparent'> {
  visible: boolean;
  /** All of it: as a rule a dimmed backdrop with a card in its middle. */
  content: ReactNode;
  /** What it is, for a screen reader. */
  'aria-label': string;
  /** Lies above whatever is open, instead of waiting until that is closed. */
  isUrgent?: boolean;
}

/**
 * Shows something over the screen, fading in and out, as soon as no other modal is open. A modal that belongs
 * to a page is seen only while that page is in front.
 */
export function LRVModel({
  visible,
  content,
  isUrgent,
  testID = 'modal',
  ...modal
}: LRVModelProps) {
  const isInFront = useIsInFront();
  const isBelow = useSyncExternalStore(onCover, isCovered) && !isUrgent;
  const isOpen = useTurn(visible && isInFront && !isBelow, isUrgent);
  if (!isOpen) return null;

  const Frame = isUrgent ? TopModal : SystemModal;
  return (
    <Frame
      animationType="fade"
      testID={testID}
      statusBarTranslucent
      navigationBarTranslucent
      accessibilityViewIsModal
      // A browser's modal is a dialog only while it stands and nothing lies above it.
      {...({ accessibilityRole: 'dialog' } as object)}
      {...modal}
    >
      {/* It covers the whole window, where a page may begin below the status bar. */}
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <InsideModal value>
          <UnderTabBar value={false}>{content}</UnderTabBar>
        </InsideModal>
        <ToastLayer />
      </SafeAreaProvider>
    </Frame>
  );
}

/** Whether the modal's page is in front. A modal that belongs to no page is always in front. */
function useIsInFront() {
  const navigation = useContext(NavigationContext);
  const follow = useCallback(
    (tell: () => void) => {
      const stops = (['focus', 'blur'] as const).map((event) =>
        navigation?.addListener(event, tell),
      );
      return () => stops.forEach((stop) => stop?.());
    },
    [navigation],
  );
  return useSyncExternalStore(follow, () => navigation?.isFocused() ?? true);
}

const InsideModal = createContext(false);

/** Whether the modal is wanted and it is its turn. A modal within another one doesn't have to wait. */
function useTurn(isWanted: boolean, isUrgent = false) {
  const isAbove = useContext(InsideModal) || isUrgent;
  const [isOpen, setIsOpen] = useState(false);

  useLayoutEffect(() => {
    if (!isWanted) return;
    const close = queueModal(() => {
      Keyboard.dismiss();
      setIsOpen(true);
    }, isAbove);
    return () => {
      setIsOpen(false);
      close();
    };
  }, [isWanted, isAbove]);

  return isWanted && isOpen;
}
