/*
 * Shows three hospitals as a logged-in client would see them; the preferred id 1202 is the one
 * given to the second hospital.
 */
import { LRVLocationListView } from '@/components/hospitals/LRVLocationListView';
import { longName, sampleHospital } from '../sampleHospitals';

const hospitals = [
  sampleHospital(),
  sampleHospital({ HospitalId: 1202, ...longName, Distance: 12.8 }),
  sampleHospital({ HospitalId: 1203, HospitalName: 'Lorvane Natomas', HospitalType: 'Houndley' }),
];

export const ForAClient = () => (
  <LRVLocationListView
    data={hospitals}
    testId="list"
    isLoggedInUser
    prefferredID={1202}
    showNearest
    onClick={() => undefined}
  />
);
