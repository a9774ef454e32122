/*
 * Lets an owner turn a wheel to a day and hands that day on as text. The text given is read into a
 * Date, each turn changes only the wheel's own state, and nothing reaches the caller until the
 * button is pressed.
 */
import { useState } from 'react';
import { DateWheel } from '@/components/inputs/DateWheel';
import { TextView } from '@/foundation/primitives';
import { formatDate, readDate } from '@/foundation/rules/dates';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { Theme } from '@/foundation/theme/Theme';
import { DoneButton } from './DoneButton';
import { PetSheet, type PetSheetState } from './PetSheet';

/**
 * Months count from 0, so this is the first of January 1700.
 */
const EARLIEST = new Date(1700, 0, 1);

interface BirthdayProps {
  /** "MM/DD/YYYY", or empty. */
  birthday: string;
  onCommit: (birthday: string) => void;
  testID: string;
}

/** Asks for a pet's birthday. */
export const BirthdaySheet = ({ visible, onClose, ...birthday }: BirthdayProps & PetSheetState) => (
  // A swipe down turns the wheel, and leaves the sheet open.
  <PetSheet title={AddPetTexts.BIRTHDAYTITLE} visible={visible} onClose={onClose} onSwipeDownStatus>
    <BirthdayWheel {...birthday} />
  </PetSheet>
);

function BirthdayWheel({ birthday, onCommit, testID }: BirthdayProps) {
  // A birthday that can't be read starts the wheel at today, so the button works before any turn.
  // Once the wheel reports no day, the state is undefined and the button is disabled.
  const [date, setDate] = useState<Date | undefined>(() => readDate(birthday) ?? new Date());

  return (
    <>
      <TextView size={15} padding-b={16} color={Theme.colors.text.secondary}>
        {AddPetTexts.BIRTHDAYDECS}
      </TextView>
      <DateWheel date={date} earliest={EARLIEST} latest={new Date()} onChange={setDate} />
      <DoneButton
        disabled={!date}
        accessibilityLabel="Done"
        testID={testID}
        onPress={() => onCommit(formatDate(date, 'slashDay'))}
      />
    </>
  );
}
