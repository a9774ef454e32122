import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LRVButton } from '@/components/core/LRVButton';
import { DateWheel } from '@/components/inputs/DateWheel';
import { addDays } from '@/foundation/rules/dates';
import { bookingDays } from '@/foundation/rules/slots';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';

interface DayPickerProps {
  day: Date | undefined;
  onConfirm: (day: Date) => void;
  onCancel: () => void;
}

/** Asks for a day on which a visit can be booked. */
export function DayPicker({ day, onConfirm, onCancel }: DayPickerProps) {
  const [chosen, setChosen] = useState(day);
  const today = new Date();
  return (
    <>
      <View style={styles.buttons}>
        <LRVButton
          type="noBorderOrange"
          title={CommonTexts.CANCEL}
          accessibilityLabel="Hide calendar"
          accessibilityHint="Tap here to hide the calendar"
          testID="calendar-cancel-btn"
          onPress={onCancel}
        />
        <LRVButton
          type={chosen ? 'noBorderOrange' : 'disabledLightSilver'}
          title={CommonTexts.CONFIRM}
          disabled={!chosen}
          accessibilityLabel="Confirm calendar"
          accessibilityHint="Tap here to select date from calendar"
          testID="calendar-confirm-btn"
          onPress={() => chosen && onConfirm(chosen)}
        />
      </View>
      <DateWheel
        date={chosen}
        earliest={today}
        latest={addDays(today, bookingDays)}
        onChange={setChosen}
      />
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
});
