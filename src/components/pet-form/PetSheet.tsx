import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Title } from '@/components/core/Title';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';

/** What every sheet of a pet form is told. */
export interface PetSheetState {
  visible: boolean;
  /** The sheet was closed without an answer. */
  onClose: () => void;
  /** A swipe down leaves the sheet open. */
  onSwipeDownStatus?: boolean;
}

interface PetSheetProps extends PetSheetState {
  title: string;
  /** Of the cross. */
  closeHint?: string;
  hasOwnScroll?: boolean;
  children: ReactNode;
}

/** A sheet of a pet form: a question, and room for its answer. */
export const PetSheet = ({
  title,
  closeHint = 'Tap to close the sheet',
  onClose,
  children,
  ...sheet
}: PetSheetProps) => (
  <LRVBottomSheet
    isShowHomeIndicator
    openDropSheetCallout={title}
    closeBtnAccessibilityLabel="Close"
    closeBtnAccessibilityHint={closeHint}
    backDrop={onClose}
    {...sheet}
  >
    <Title style={styles.title}>{title}</Title>
    {children}
  </LRVBottomSheet>
);

const styles = StyleSheet.create({ title: { marginBottom: 16 } });
