/*
 * Shows LRVFilterSearch over a fixed list of four options, the parent holding both the typed text
 * and the selection, and once more with no data at all.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { LRVFilterSearch } from '@/components/inputs/LRVFilterSearch';
import { selectAndDeSelectItem } from '@/foundation/rules/lists';
import type { FilterOption } from '@/store/records/types';

/**
 * The position becomes the id, so ids run from 0 to 3 and info is 0, 7, 14 and 21.
 */
const options: FilterOption[] = [
  'Carprofen (Rimadyl) 75 mg',
  'Amoxicillin and clavulanate potassium 250 mg tablets',
  'Prescription diet for dogs with a sensitive stomach, with chicken and rice, 12 cans',
  'Heartworm',
].map((label, id) => ({ id, label, info: id * 7 }));

export function Options() {
  const [selected, setSelected] = useState(options.slice(0, 2));
  // Every label contains the empty string, so the whole list shows until something is typed; both
  // sides are lower-cased, so "heart" finds "Heartworm".
  const [typed, setTyped] = useState('');
  return (
    <View style={{ height: 400 }}>
      <LRVFilterSearch
        data={options.filter(({ label }) => label.toLowerCase().includes(typed.toLowerCase()))}
        selected={selected}
        onSelect={(option) => setSelected(selectAndDeSelectItem(option, selected))}
        onTextChange={setTyped}
        testID="filter"
      />
    </View>
  );
}

export const Nothing = () => (
  <LRVFilterSearch
    data={[]}
    onSelect={() => undefined}
    onTextChange={() => undefined}
    testID="filter"
  />
);
