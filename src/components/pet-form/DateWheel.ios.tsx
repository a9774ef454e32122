import DateTimePicker from '@react-native-community/datetimepicker';
import { EARLIEST, type DateWheelProps } from './dateWheelProps';

/** Chooses a day that has been. */
export const DateWheel = ({ date = new Date(), onChange }: DateWheelProps) => (
  <DateTimePicker
    mode="date"
    display="spinner"
    themeVariant="light"
    locale="en-US"
    value={date}
    minimumDate={EARLIEST}
    maximumDate={new Date()}
    accessibilityLabel="Calendar"
    accessibilityHint="Choose the month. date. year"
    onValueChange={(_, chosen) => onChange(chosen)}
  />
);
