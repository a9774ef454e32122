/*
 * Wraps an HTML date input and turns its text into a Date, or into undefined when the day can't be
 * taken. The input keeps its own text: `date` only fills it at first, so reporting undefined
 * doesn't wipe a day that is half typed.
 */
import { formatDate, readDate } from '@/foundation/rules/dates';
import { Theme } from '@/foundation/theme/Theme';
import { EARLIEST, type DateWheelProps } from './dateWheelProps';

/** The browser's own date field. It takes any typed day, so days ahead are refused here. */
export function DateWheel({ date, onChange }: DateWheelProps) {
  const today = new Date();
  return (
    <input
      type="date"
      data-testid="date-input"
      aria-label="Calendar"
      defaultValue={formatDate(date, 'isoDay')}
      min={formatDate(EARLIEST, 'isoDay')}
      max={formatDate(today, 'isoDay')}
      style={look}
      onChange={({ target }) => {
        // A day in 1650 can be read but lies before EARLIEST, so the caller gets undefined, just
        // as for text that is no day.
        const typed = readDate(target.value);
        onChange(typed && typed >= EARLIEST && typed <= today ? typed : undefined);
      }}
    />
  );
}

const look = {
  marginTop: 16,
  height: 56,
  padding: '0 16px',
  border: `1px solid ${Theme.colors.common.gray}`,
  borderRadius: 16,
  color: Theme.colors.text.secondary,
  font: `18px ${Theme.fonts.PoppinsMedium}`,
} as const;
