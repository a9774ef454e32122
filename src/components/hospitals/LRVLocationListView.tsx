import { View } from 'react-native';
import { getHospitalAddress } from '@/foundation/rules/hospitals';
import { Theme } from '@/foundation/theme/Theme';
import type { HospitalRecord } from '@/store/hospitals/types';
import { LRVLocationItem } from './LRVLocationItem';

interface LRVLocationListViewProps {
  data?: HospitalRecord[];
  testId: string;
  isLoggedInUser?: boolean;
  prefferredID?: string | number;
  lastVisitedID?: string | number;
  /** Says so on the first card. */
  showNearest?: boolean;
  onClick: (hospital: HospitalRecord) => void;
}

/** Hospitals as cards. */
export const LRVLocationListView = ({
  data = [],
  testId,
  isLoggedInUser,
  prefferredID,
  lastVisitedID,
  showNearest = false,
  onClick,
}: LRVLocationListViewProps) => (
  <View style={{ backgroundColor: Theme.colors.background.secondary }}>
    {data.map((hospital, index) => (
      <LRVLocationItem
        key={hospital.HospitalId}
        testID={`${testId}/locationitem/${index}`}
        distance={hospital.Distance}
        showNearest={showNearest && index === 0}
        mapURL={hospital.GoogleMapUrl}
        locationName={hospital.HospitalName}
        locationAddress={getHospitalAddress({ Hospital: hospital })}
        phoneNumber={hospital.PhoneNumber}
        hospitalId={hospital.HospitalId}
        hospitalType={hospital.HospitalType}
        isPreffered={hospital.HospitalId === prefferredID}
        isLastVisited={hospital.HospitalId === lastVisitedID}
        isLoggedInUser={isLoggedInUser}
        onClick={() => onClick(hospital)}
      />
    ))}
  </View>
);
