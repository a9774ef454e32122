/*
 * Shows the wheels in a `DateSheet` and keeps the turned date to itself until the sheet's button
 * hands it to `onConfirm`.
 */
import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { tID } from '@/foundation/theme/scaling';
import type { DateDialogProps } from './DateDialog';
import { DateSheet } from './DateSheet';

/** The system only has the wheels. */
export function DateDialog({ date, earliest, latest, onConfirm, onCancel }: DateDialogProps) {
  // Starts from `date` at mounting only; a later `date` doesn't move wheels that are already
  // shown.
  const [chosen, setChosen] = useState(date);
  return (
    <DateSheet onConfirm={() => onConfirm(chosen)} onCancel={onCancel}>
      <DateTimePicker
        mode="date"
        display="spinner"
        themeVariant="light"
        value={chosen}
        minimumDate={earliest}
        maximumDate={latest}
        onValueChange={(_, date) => setChosen(date)}
        testID={tID('LRVDatepicker/date_picker')}
      />
    </DateSheet>
  );
}
