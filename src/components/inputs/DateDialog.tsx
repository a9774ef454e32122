/*
 * Puts a `DateWheel` in a bottom sheet with a cancel and a confirm button. The wheel's changes go
 * into local state, and the caller hears of a date once, through `onConfirm`. Cancelling or
 * pressing the backdrop calls `onCancel` and leaves the chosen date behind. Closing is up to the
 * caller, since the sheet is `visible` for as long as it is mounted.
 */
import { useState } from 'react';
import { ButtonRow } from '@/components/core/ButtonRow';
import { LRVButton } from '@/components/core/LRVButton';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { ContainerView, TextView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { DateWheel } from './DateWheel';

/**
 * The platform variants of this dialog take the same props, so a change here has to fit each of
 * them.
 */
export interface DateDialogProps {
  /** The date that the dialog shows first. */
  date: Date;
  earliest: Date;
  latest: Date;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}

/** A dialog for a date, where the system has none. It is open as long as it is drawn. */
export function DateDialog({ date, earliest, latest, onConfirm, onCancel }: DateDialogProps) {
  // Becomes undefined when the wheel reports no usable date. The confirm button is then not
  // enabled, and its handler checks again before it calls `onConfirm`.
  const [chosen, setChosen] = useState<Date | undefined>(date);
  return (
    <LRVBottomSheet
      visible
      isShowHomeIndicator
      backDrop={onCancel}
      openDropSheetCallout={CommonTexts.SELECT_DATE}
      isCloseBtn={false}
      // A swipe turns the wheel.
      onSwipeDownStatus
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
      <ContainerView margin-b={20}>
        <DateWheel date={chosen} earliest={earliest} latest={latest} onChange={setChosen} />
      </ContainerView>
      <ButtonRow>
        <LRVButton
          type="borderOnlyShadowBlue"
          title={CommonTexts.CANCEL}
          height={42}
          accessibilityLabel="Hide calendar"
          accessibilityHint="Tap here to hide the calendar"
          testID={tID('calendar-cancel-btn')}
          onPress={onCancel}
        />
        <ContinueButton
          title={CommonTexts.CONFIRM}
          enabled={!!chosen}
          accessibilityLabel="Confirm calendar"
          accessibilityHint="Tap here to select date from calendar"
          testID={tID('calendar-confirm-btn')}
          onPress={() => chosen && onConfirm(chosen)}
        />
      </ButtonRow>
    </LRVBottomSheet>
  );
}
