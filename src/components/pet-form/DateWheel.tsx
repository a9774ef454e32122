/*
 * Shows the chosen day as a button and lets Android's date dialog change it. The dialog opens when
 * the component mounts and again on each press, and a chosen day goes to `onChange`; the new
 * `date` then comes back from the caller. Without a date both the button and the dialog show
 * today, but the caller isn't told of that day until one is chosen.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { TextView, TouchableView } from '@/foundation/primitives';
import { formatDate } from '@/foundation/rules/dates';
import { Theme } from '@/foundation/theme/Theme';
import { EARLIEST, type DateWheelProps } from './dateWheelProps';

/** Chooses a day that has been. Android's wheel is a dialog, so it opens at once. */
export function DateWheel({ date = new Date(), onChange }: DateWheelProps) {
  // Made anew on each render, so a press opens the dialog at the date now shown.
  const open = () =>
    DateTimePickerAndroid.open({
      mode: 'date',
      display: 'spinner',
      value: date,
      minimumDate: EARLIEST,
      maximumDate: new Date(),
      onValueChange: (_, chosen) => onChange(chosen),
    });

  // The empty list keeps the dialog from opening again after every choice. The cleanup closes it,
  // for it is no part of the view tree and would outlive the component; `void` drops what dismiss
  // returns, since a cleanup should return nothing.
  useEffect(() => {
    open();
    return () => void DateTimePickerAndroid.dismiss('date');
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return (
    <TouchableView
      style={styles.field}
      accessibilityRole="button"
      accessibilityLabel={`Calendar, ${formatDate(date, 'longDay')}`}
      accessibilityHint="Choose the month. date. year"
      testID="date-input"
      onPress={open}
    >
      <TextView size={18} font={Theme.fonts.PoppinsMedium} color={Theme.colors.text.secondary}>
        {formatDate(date, 'longDay')}
      </TextView>
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  field: {
    marginTop: 16,
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Theme.colors.common.gray,
  },
});
