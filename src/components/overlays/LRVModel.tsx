import { createContext, useContext, useLayoutEffect, useState, type ReactNode } from 'react';
import { Keyboard, type ModalProps } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { queueModal } from './modalQueue';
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

/** Shows something over the screen, fading in and out, as soon as nothing else does. */
export function LRVModel({
  visible,
  content,
  isUrgent,
  testID = 'modal',
  ...modal
}: LRVModelProps) {
  const isOpen = useTurn(visible, isUrgent);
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
        <InsideModal value>{content}</InsideModal>
        <ToastLayer />
      </SafeAreaProvider>
    </Frame>
  );
}

const InsideModal = createContext(false);

/** Whether the modal is wanted and it is its turn. One within another is a part of that. */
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
