import { View } from 'react-native';
import { LRVLocationItem } from '@/components/hospitals/LRVLocationItem';
import { openHospital } from '@/components/hospitals/openHospital';
import { useHospitalMarks } from '@/components/hospitals/useOwnHospital';
import { getHospitalAddress } from '@/foundation/rules/hospitals';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { useAppSelector } from '@/store';
import type { HospitalRecord } from '@/store/hospitals/types';
import { VisitSectionTitle } from './VisitSectionTitle';

interface VisitHospitalProps {
  hospital: HospitalRecord;
  /** In miles. */
  distance: HospitalRecord['Distance'];
  /** Reported when the hospital becomes the preferred one here. */
  eventTagName?: AnalyticsTag;
  titleTestID?: string;
}

/** Where a visit takes place: call there, find the way, read more. */
export function VisitHospital({
  hospital,
  distance,
  eventTagName,
  titleTestID,
}: VisitHospitalProps) {
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const marks = useHospitalMarks(hospital);

  return (
    <View>
      <VisitSectionTitle copied="Appointment location" testID={titleTestID}>
        Appointment location:
      </VisitSectionTitle>
      <LRVLocationItem
        distance={distance}
        mapURL={hospital.GoogleMapUrl}
        locationName={hospital.HospitalName}
        locationAddress={getHospitalAddress({ Hospital: hospital })}
        phoneNumber={hospital.PhoneNumber}
        hospitalId={hospital.HospitalId}
        hospitalType={hospital.HospitalType}
        {...marks}
        isLoggedInUser={isClient}
        eventTagName={eventTagName}
        testID="locationitem"
        onClick={() => openHospital(hospital)}
      />
    </View>
  );
}
