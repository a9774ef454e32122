/*
 * Offers the browser's date field and reports each change at once, as a date or as undefined when
 * the browser finds the entry incomplete or out of bounds. The field is uncontrolled, so a new
 * `date` from the caller doesn't overwrite what is being typed.
 */
import { formatDate, readDate } from '@/foundation/rules/dates';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { Theme } from '@/foundation/theme/Theme';
import type { DateWheelProps } from './DateWheel';

/** The browser's own field keeps what is typed; only a whole date within the bounds can be taken. */
export const DateWheel = ({ date, earliest, latest, onChange }: DateWheelProps) => (
  <input
    type="date"
    aria-label={CommonTexts.SELECT_DATE}
    data-testid="date-input"
    defaultValue={formatDate(date, 'isoDay')}
    min={formatDate(earliest, 'isoDay')}
    max={formatDate(latest, 'isoDay')}
    onChange={({ target }) => onChange(target.validity.valid ? readDate(target.value) : undefined)}
    style={input}
  />
);

const input = {
  height: 48,
  padding: '0 14px',
  border: `1px solid ${Theme.colors.text.inputBoxBorderGray}`,
  borderRadius: 12,
  fontFamily: Theme.fonts.PoppinsRegular,
  fontSize: 16,
  color: Theme.colors.text.secondary,
};
