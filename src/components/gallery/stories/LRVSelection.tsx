/*
 * Shows LRVSelection as chips, as chips with several choices, as radio buttons and as a check box.
 * The parent holds the choice each time, but its shape varies: a value, an array of records, one
 * record or a boolean.
 */
import { useState } from 'react';
import { LRVSelection } from '@/components/unlinked/LRVSelection';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';

const reasons = [
  { Text: 'Vaccination', Value: 1 },
  { Text: 'A long talk about teeth, claws and everything between', Value: 2 },
  { Text: 'Dental cleaning', Value: 3, disabled: true, highlight: true },
];

export function Chips() {
  // Keeps only the value of the chosen entry, not the entry itself.
  const [gender, setGender] = useState<string>('Female');
  return (
    <LRVSelection
      data={AddPetTexts.GENDER_DATA}
      selectedData={gender}
      onSelect={({ value }) => setGender(value)}
    />
  );
}

export function SeveralChips() {
  // Both includes and the filter compare by reference, so the chosen items must be the very
  // objects in reasons; equal copies wouldn't match. Pressing a chosen reason removes it, and any
  // other is added at the end.
  const [chosen, setChosen] = useState([reasons[0]]);
  return (
    <LRVSelection
      data={reasons}
      multiSelect
      flex-jc="flex-start"
      selectedData={chosen}
      onSelect={(reason) =>
        setChosen(
          chosen.includes(reason) ? chosen.filter((one) => one !== reason) : [...chosen, reason],
        )
      }
    />
  );
}

export function RadioButtons() {
  const [reason, setReason] = useState(reasons[0]);
  return (
    <LRVSelection
      type="Radio"
      isRadioList
      data={reasons}
      selectedData={reason}
      onSelect={setReason}
    />
  );
}

export function CheckBox() {
  // The handler ignores its argument and flips the flag.
  const [isMixed, setIsMixed] = useState(true);
  return (
    <LRVSelection
      type="CheckBox"
      data={AddPetTexts.MIXED_BREED}
      checkBoxLabel="Mixed breed"
      selectedData={isMixed}
      onSelect={() => setIsMixed(!isMixed)}
    />
  );
}
