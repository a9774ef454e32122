/*
 * Renders six hospitals that share the same sixty days, with a button that moves another day to
 * the front of each list.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { LRVButton } from '@/components/core/LRVButton';
import { LRVHospitalListView } from '@/components/hospitals/LRVHospitalListView';
import { sampleDay, sampleHospital } from '../sampleHospitals';

/**
 * Days 6, 13, 20 and so on pass 0 as the second argument, all others 16.
 */
const days = Array.from({ length: 60 }, (_, day) => sampleDay(day, day % 7 === 6 ? 0 : 16));
/**
 * Place 0 becomes id 0, "Lorvane 1" at a distance of 0.4.
 */
const hospitals = Array.from({ length: 6 }, (_, place) =>
  sampleHospital({
    HospitalId: place,
    HospitalName: `Lorvane ${place + 1}`,
    Distance: place + 0.4,
  }),
);

/** As the booking uses it: the chosen day stands first. */
export function SixHospitalsWithSixtyDays() {
  // The state is an index into days. With 2 the order is 2, 0, 1, 3 and so on, still sixty days
  // without a repeat; after 59 the button goes back to 0.
  const [day, setDay] = useState(0);
  return (
    <View style={{ gap: 8 }}>
      <LRVButton
        type="bordered"
        title="Next day"
        testID="next-day"
        onPress={() => setDay((day + 1) % days.length)}
      />
      <LRVHospitalListView
        data={hospitals.map((hospital) => ({
          ...hospital,
          TimeSlotsForHospital: [days[day], ...days.filter((_, index) => index !== day)],
        }))}
        testId="list"
        onTimeSlotsClick={() => undefined}
      />
    </View>
  );
}
