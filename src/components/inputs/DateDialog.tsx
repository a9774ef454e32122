import DateTimePicker from '@react-native-community/datetimepicker';
import { tID } from '@/foundation/theme/scaling';

export interface DateDialogProps {
  /** Where it opens. */
  date: Date;
  earliest: Date;
  latest: Date;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}

/** The system's dialog for a date. It is open as long as it is drawn. */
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
