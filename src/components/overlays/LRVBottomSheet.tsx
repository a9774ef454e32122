import type { ComponentProps } from 'react';
import { mayLeave } from '@/components/core/useHold';
import { LRVModel } from './LRVModel';
import { OpenSheet } from './OpenSheet';

type LRVBottomSheetProps = ComponentProps<typeof OpenSheet> & {
  visible: boolean;
  /** Lies above whatever is open, instead of waiting until that is closed. */
  isUrgent?: boolean;
} & SheetName;

/** What the sheet is, for a screen reader: its headline, unless the callout says it already. */
type SheetName = { title: string } | { title?: undefined; openDropSheetCallout: string };

/** A sheet that rises from the bottom edge over the dimmed screen. */
export function LRVBottomSheet({ visible, isUrgent, backDrop, ...sheet }: LRVBottomSheetProps) {
  // What draws a sheet, movement and lists among it, is loaded when the first one opens.
  if (!visible) return null;

  const close = () => {
    if (isUrgent || mayLeave()) backDrop();
  };
  return (
    <LRVModel
      visible
      isUrgent={isUrgent}
      transparent
      aria-label={sheet.title ?? sheet.openDropSheetCallout!}
      onRequestClose={close}
      content={<OpenSheet {...sheet} backDrop={close} />}
    />
  );
}
