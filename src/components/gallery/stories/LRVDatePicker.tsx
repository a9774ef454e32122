/*
 * Shows the picker as a text field, with an error, and in its form without a `type`.
 */
import { useState } from 'react';
import { LRVDatePicker } from '@/components/unlinked/LRVDatePicker';
import { addDays } from '@/foundation/rules/dates';

/**
 * Worked out once, when the module loads.
 */
const tomorrow = addDays(new Date(), 1);

export function Birthday() {
  const [date, setDate] = useState(tomorrow);
  return <LRVDatePicker type="textinput" date={date} onSelect={setDate} />;
}

/**
 * The choice is ignored, so date and error stay as they are.
 */
export const MissingBirthday = () => (
  <LRVDatePicker
    type="textinput"
    date={tomorrow}
    errorMessage="This field is required"
    showErrorImage
    onSelect={() => undefined}
  />
);

export function DayOfTheSlots() {
  const [date, setDate] = useState(new Date());
  return <LRVDatePicker date={date} onSelect={setDate} isLoggedInUser />;
}
