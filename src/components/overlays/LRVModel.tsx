import type { ReactNode } from 'react';
import { Modal, type ModalProps } from 'react-native';

interface LRVModelProps extends Pick<ModalProps, 'onRequestClose' | 'testID' | 'transparent'> {
  visible: boolean;
  /** All of it: as a rule a dimmed backdrop with a card in its middle. */
  content: ReactNode;
  /** What it is, for a screen reader in a browser. */
  'aria-label'?: string;
}

/** Shows something over the screen, fading in and out. */
export const LRVModel = ({ content, ...modal }: LRVModelProps) => (
  <Modal
    animationType="fade"
    testID="modal"
    aria-label="Notice"
    statusBarTranslucent
    navigationBarTranslucent
    accessibilityViewIsModal
    {...modal}
  >
    {content}
  </Modal>
);
