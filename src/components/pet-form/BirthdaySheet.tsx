import { useState } from 'react';
import { TextView } from '@/foundation/primitives';
import { formatDate, readDate } from '@/foundation/rules/dates';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { Theme } from '@/foundation/theme/Theme';
import { DateWheel } from './DateWheel';
import { DoneButton } from './DoneButton';
import { PetSheet, type PetSheetState } from './PetSheet';

interface BirthdayProps {
  /** "MM/DD/YYYY", or empty. */
  birthday: string;
  onCommit: (birthday: string) => void;
  testID: string;
}

/** Asks for a pet's birthday. */
export const BirthdaySheet = ({ visible, onClose, ...birthday }: BirthdayProps & PetSheetState) => (
  // A swipe turns the wheel.
  <PetSheet title={AddPetTexts.BIRTHDAYTITLE} visible={visible} onClose={onClose} onSwipeDownStatus>
    <BirthdayWheel {...birthday} />
  </PetSheet>
);

function BirthdayWheel({ birthday, onCommit, testID }: BirthdayProps) {
  const [date, setDate] = useState<Date | undefined>(() => readDate(birthday) ?? new Date());

  return (
    <>
      <TextView size={15} color={Theme.colors.text.secondary}>
        {AddPetTexts.BIRTHDAYDECS}
      </TextView>
      <DateWheel date={date} onChange={setDate} />
      <DoneButton
        disabled={!date}
        accessibilityLabel="Done"
        testID={testID}
        onPress={() => onCommit(formatDate(date, 'slashDay'))}
      />
    </>
  );
}
