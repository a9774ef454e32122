/*
 * Shows the search twice: breeds are filtered as the text changes, while places arrive after a
 * delay, as from a server.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { LRVSearch } from '@/components/inputs/LRVSearch';

const places = [
  { id: 1, name: 'Halbridge' },
  { id: 2, name: 'Harbor Avenue 1200, the second house behind the lighthouse, Halbridge' },
  { id: 3, name: 'Kestmoor' },
];

export function Breeds() {
  // Matching respects case: "Hal" finds the first two places, "hal" finds none.
  const [typed, setTyped] = useState('');
  return (
    <LRVSearch
      placeholder="Enter breed"
      resultData={places.filter(({ name }) => name.includes(typed))}
      onSearch={setTyped}
      onSelect={() => undefined}
      testID="breeds"
    />
  );
}

export function Places() {
  const [found, setFound] = useState(places);
  const search = (typed: string) => {
    // An empty list counts as loading below, so clearing it first is what shows the loading state
    // during the three seconds before the matches arrive.
    setFound([]);
    setTimeout(() => setFound(places.filter(({ name }) => name.includes(typed))), 3000);
  };
  return (
    <View style={{ height: 400 }}>
      <LRVSearch
        placeholder="Enter search location"
        searchType="get_nearest_hospitals"
        resultData={found}
        loading={found.length === 0}
        isLocationEnabled
        showBack
        onPressBack={() => undefined}
        onSearch={search}
        onSelect={() => undefined}
        testID="places"
      />
    </View>
  );
}
