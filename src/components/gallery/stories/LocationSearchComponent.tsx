/*
 * Shows the location search with two fixed places and with a preferred and a last visited hospital
 * as shortcuts.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { LocationSearchComponent } from '@/components/unlinked/LocationSearchComponent';
import { longName, sampleHospital } from '../sampleHospitals';

const places = [
  'Sacramento, CA, USA',
  'Saint Petersburg Beach Boulevard and Gulf Boulevard, Saint Pete Beach, FL, USA',
];

export function WithShortcuts() {
  // While the text is empty there are no results; any typed text brings both places, since they
  // aren't filtered by it.
  const [text, setText] = useState('');
  return (
    <View style={{ height: 420 }}>
      <LocationSearchComponent
        data={text === '' ? [] : places.map((name, id) => ({ id, name }))}
        placeholder="City, state or ZIP code"
        onTextChange={setText}
        onSelect={() => undefined}
        PreferredHospital={sampleHospital(longName)}
        LastVistedHospital={sampleHospital({ HospitalId: 1202, HospitalName: 'Lorvane Land Park' })}
        testID="place"
      />
    </View>
  );
}
