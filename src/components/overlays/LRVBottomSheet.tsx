import type { ComponentProps } from 'react';
import { LRVModel } from './LRVModel';
import { OpenSheet } from './OpenSheet';

interface LRVBottomSheetProps extends ComponentProps<typeof OpenSheet> {
  visible: boolean;
  /** Lies above whatever is open, instead of waiting until that is closed. */
  isUrgent?: boolean;
}

/** A sheet that rises from the bottom edge over the dimmed screen. */
export const LRVBottomSheet = ({ visible, isUrgent, ...sheet }: LRVBottomSheetProps) => (
  <LRVModel
    visible={visible}
    isUrgent={isUrgent}
    transparent
    aria-label={sheet.openDropSheetCallout || 'Sheet'}
    onRequestClose={sheet.backDrop}
    content={<OpenSheet {...sheet} />}
  />
);
