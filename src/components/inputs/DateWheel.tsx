import DateTimePicker from '@react-native-community/datetimepicker';
import { tID } from '@/foundation/theme/scaling';

export interface DateWheelProps {
  date: Date | undefined;
  earliest: Date;
  latest: Date;
  /** Gets nothing while the typed date is incomplete or out of bounds. */
  onChange: (date: Date | undefined) => void;
}

/** The system's wheels for a date, to stand in a sheet. */
export const DateWheel = ({ date = new Date(), earliest, latest, onChange }: DateWheelProps) => (
  <DateTimePicker
    mode="date"
    display="spinner"
    themeVariant="light"
    locale="en-US"
    value={date}
    minimumDate={earliest}
    maximumDate={latest}
    onValueChange={(_, chosen) => onChange(chosen)}
    accessibilityLabel="Calendar"
    accessibilityHint="Choose the month. date. year"
    testID={tID('LRVDatepicker/date_picker')}
  />
);
