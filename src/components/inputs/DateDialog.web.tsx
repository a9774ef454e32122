/*
 * Puts the browser's date field in a `DateSheet`. Each change is checked by the browser against
 * `min` and `max`, and the result decides whether the sheet gets an `onConfirm` at all; without
 * one its button is disabled.
 */
import { useState } from 'react';
import { formatDate, readDate } from '@/foundation/rules/dates';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { Theme } from '@/foundation/theme/Theme';
import type { DateDialogProps } from './DateDialog';
import { DateSheet } from './DateSheet';

/** The browser's own field keeps what is typed; only a whole date within the bounds can be taken. */
export function DateDialog({ date, earliest, latest, onConfirm, onCancel }: DateDialogProps) {
  // Kept apart from the field, which is uncontrolled: setting this to undefined blocks confirming
  // but leaves the half-typed text standing.
  const [chosen, setChosen] = useState<Date | undefined>(date);
  return (
    <DateSheet onConfirm={chosen && (() => onConfirm(chosen))} onCancel={onCancel}>
      <input
        type="date"
        aria-label={CommonTexts.SELECT_DATE}
        data-testid="date-input"
        defaultValue={formatDate(date, 'isoDay')}
        min={formatDate(earliest, 'isoDay')}
        max={formatDate(latest, 'isoDay')}
        onChange={({ target }) =>
          setChosen(target.validity.valid ? readDate(target.value) : undefined)
        }
        style={input}
      />
    </DateSheet>
  );
}

/**
 * A plain style object, as the field is a DOM element and takes CSS strings such as '0 14px'.
 */
const input = {
  height: 48,
  marginBottom: 20,
  padding: '0 14px',
  border: `1px solid ${Theme.colors.text.inputBoxBorderGray}`,
  borderRadius: 12,
  fontFamily: Theme.fonts.PoppinsRegular,
  fontSize: 16,
  color: Theme.colors.text.secondary,
};
