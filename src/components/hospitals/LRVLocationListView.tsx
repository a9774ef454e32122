/*
 * Maps hospital records to location cards without times. The fields of a record come from cardOf,
 * and the props written after that spread override any of the same name.
 */
import { View } from 'react-native';
import { isSameHospital } from '@/foundation/rules/hospitals';
import { Theme } from '@/foundation/theme/Theme';
import type { HospitalRecord } from '@/store/hospitals/types';
import { cardOf } from './cardOf';
import { LRVLocationItem } from './LRVLocationItem';

interface LRVLocationListViewProps {
  data?: HospitalRecord[];
  testId: string;
  isLoggedInUser?: boolean;
  prefferredID?: string | number;
  lastVisitedID?: string | number;
  /** The first card says that its hospital is the nearest one. */
  showNearest?: boolean;
  /**
   * Receives the whole record; the wrapper below drops the id that the card itself would pass.
   */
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
        {...cardOf(hospital)}
        testID={`${testId}/locationitem/${index}`}
        showNearest={showNearest && index === 0}
        isPreffered={isSameHospital(hospital.HospitalId, prefferredID)}
        isLastVisited={isSameHospital(hospital.HospitalId, lastVisitedID)}
        isLoggedInUser={isLoggedInUser}
        onClick={() => onClick(hospital)}
      />
    ))}
  </View>
);
