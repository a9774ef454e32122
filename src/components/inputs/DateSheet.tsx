import type { ReactNode } from 'react';
import { LRVBottomSheet } from '@/components/core/LRVBottomSheet';
import { LRVButton } from '@/components/core/LRVButton';
import { TextView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { Theme } from '@/foundation/theme/Theme';

interface DateSheetProps {
  /** The control that takes the date. */
  children: ReactNode;
  /** Without it the date can't be taken yet. */
  onConfirm?: () => void;
  onCancel: () => void;
}

/** Makes a dialog of a date control, where the system has none. */
export const DateSheet = ({ children, onConfirm, onCancel }: DateSheetProps) => (
  <LRVBottomSheet
    visible
    isShowHomeIndicator
    backDrop={onCancel}
    openDropSheetCallout={CommonTexts.SELECT_DATE}
  >
    <TextView
      size={20}
      font={Theme.fonts.GTWalsheimBold}
      color={Theme.colors.text.blueBold}
      align="center"
      padding-b={16}
    >
      {CommonTexts.SELECT_DATE}
    </TextView>
    {children}
    <LRVButton
      type={onConfirm ? 'borderedFilledOrange' : 'disabledWithFilled'}
      title={CommonTexts.DONE}
      height={48}
      disabled={!onConfirm}
      accessibilityHint="Tap to take this date"
      testID="date-done"
      onPress={onConfirm}
    />
  </LRVBottomSheet>
);
