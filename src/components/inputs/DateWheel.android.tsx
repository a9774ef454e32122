/*
 * Shows the date as a bordered field and mounts `DateDialog` over it while `isOpen` is true. A
 * confirmed date closes the dialog and goes to the caller, whose new `date` then changes the text.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { TextView, TouchableView } from '@/foundation/primitives';
import { formatDate } from '@/foundation/rules/dates';
import { Theme } from '@/foundation/theme/Theme';
import { DateDialog } from './DateDialog';
import type { DateWheelProps } from './DateWheel';

/** Android has no wheels to stand in a sheet: its dialog opens at once, and again by the date. */
export function DateWheel({ date = new Date(), earliest, latest, onChange }: DateWheelProps) {
  // Starts as true, so the dialog comes up with the first drawing, without a press.
  const [isOpen, setIsOpen] = useState(true);
  // Without a `date` this is today, though the caller isn't told of it until the dialog is
  // confirmed.
  const text = formatDate(date, 'longDay');
  return (
    <TouchableView
      style={styles.field}
      accessibilityRole="button"
      accessibilityLabel={`Calendar, ${text}`}
      accessibilityHint="Choose the month. date. year"
      onPress={() => setIsOpen(true)}
    >
      <TextView size={18} font={Theme.fonts.PoppinsMedium} color={Theme.colors.text.secondary}>
        {text}
      </TextView>
      {isOpen && (
        <DateDialog
          date={date}
          earliest={earliest}
          latest={latest}
          onConfirm={(chosen) => {
            // Unmounts the dialog; a later press can open it again only because this went back to
            // false.
            setIsOpen(false);
            onChange(chosen);
          }}
          onCancel={() => setIsOpen(false)}
        />
      )}
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Theme.colors.common.gray,
  },
});
