import DateTimePicker from '@react-native-community/datetimepicker';
import { tID } from '@/foundation/theme/scaling';
import type { DateDialogProps } from './DateDialog';

/** The system's dialog for a date. */
export const DateDialog = ({ date, earliest, latest, onConfirm, onCancel }: DateDialogProps) => (
  <DateTimePicker
    mode="date"
    value={date}
    minimumDate={earliest}
    maximumDate={latest}
    onValueChange={(_, chosen) => onConfirm(chosen)}
    onDismiss={onCancel}
    testID={tID('LRVDatepicker/date_picker')}
  />
);
