import type { FC } from 'react';

interface LRVDatePickerProps {
  /** A birth date later than now stands for "not chosen yet". */
  date: Date;
  onSelect: (date: Date) => void;
  onCancel?: () => void;
  /** A field for a birth date; otherwise a line with the day of the slots. */
  type?: 'textinput';
  errorMessage?: string;
  showErrorImage?: boolean;
  isLoggedInUser?: boolean;
  testID?: string;
}

/** Chooses a date. */
export const LRVDatePicker: FC<LRVDatePickerProps> = () => null;
